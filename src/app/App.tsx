import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useRef, useState } from 'react';
import { PreferencesContext } from '@/core/contexts/preferences';
import { navigationRef } from '@/core/navigation';
import { FlashHost } from '@/ui/FlashHost';
import { ActionSheetHost } from '@/ui/sheet/ActionSheetHost';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { myDark, myDefault, useAppFonts } from '@/ui/theme';
import { EmailVerified } from './links/EmailVerified';
import { pageState } from './links/pageState';
import { linking } from './navigation/linking';
import { MainStack } from './navigation/MainStack';
import { Providers } from './Providers';
import { reportScreen } from './startUp/screenViews';
import { startUp } from './startUp/startUp';
import { useOutsideEvents } from './startUp/useOutsideEvents';
import { useAppTheme } from './useAppTheme';

const VERIFIED_SHEET_HEIGHT = 400;

/** The root component. */
export function App() {
  const { isThemeDark, toggleTheme, changeScheme } = useAppTheme();
  const [initialState] = useState(pageState);
  const verifiedSheet = useRef<SheetHandle>(null);
  const showEmailVerified = () => verifiedSheet.current?.present();
  useOutsideEvents(showEmailVerified);
  const fontsReady = useAppFonts();

  const readyApp = () => {
    startUp({ setNightMode: changeScheme, showEmailVerified });
    reportScreen();
  };

  if (!fontsReady) return null;
  return (
    <Providers>
      <PreferencesContext value={{ isThemeDark, toggleTheme }}>
        <StatusBar style={isThemeDark ? 'light' : 'dark'} />
        <NavigationContainer
          ref={navigationRef}
          theme={isThemeDark ? myDark : myDefault}
          linking={linking}
          initialState={initialState}
          navigationInChildEnabled
          onReady={readyApp}
          onStateChange={reportScreen}
        >
          <BottomSheetModalProvider>
            <MainStack />
            <AppBottomSheet bottomSheetRef={verifiedSheet} snap={VERIFIED_SHEET_HEIGHT}>
              <EmailVerified close={() => verifiedSheet.current?.dismiss()} />
            </AppBottomSheet>
          </BottomSheetModalProvider>
          <ActionSheetHost />
          <FlashHost />
        </NavigationContainer>
      </PreferencesContext>
    </Providers>
  );
}
