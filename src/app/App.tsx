import { GrowthBookProvider } from '@growthbook/growthbook-react';
import { type DocumentTitleOptions, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { PreferencesContext } from '@/core/contexts/preferences';
import { navigationRef } from '@/core/navigation';
import { AppConfig } from '@/core/settings/config';
import { gb } from '@/core/settings/featureFlags';
import { PageBehind } from '@/platform/screen/pageBehind';
import { followBackButton } from '@/platform/touch/backPress';
import { FlashHost } from '@/ui/flash/FlashHost';
import { ActionSheetHost } from '@/ui/sheet/ActionSheetHost';
import { SheetHost } from '@/ui/sheet/SheetHost';
import { darkTheme, lightTheme, useAppFonts } from '@/ui/theme';
import { toggleTheme, useAppTheme } from './appTheme';
import { EmailVerifiedSheet } from './links/EmailVerifiedSheet';
import { linking } from './navigation/linking';
import { MainStack } from './navigation/MainStack';
import { Providers } from './Providers';
import { reportScreen } from './startUp/screenViews';
import { startUp } from './startUp/startUp';
import { useFirstScreen } from './startUp/useFirstScreen';
import { useOutsideEvents } from './startUp/useOutsideEvents';

function goBack() {
  const canGoBack = navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** The title of the browser's tab. Screens that draw their own header have an empty one. */
const nameOfPage: DocumentTitleOptions['formatter'] = (options) =>
  options?.title?.trim() || AppConfig.projectName;

/**
 * The root component. The provider of feature flags misses those that arrive while it is first
 * drawn, so it is drawn before the first screen.
 */
export function App() {
  return (
    <GrowthBookProvider growthbook={gb}>
      <Screens />
    </GrowthBookProvider>
  );
}

function Screens() {
  const isThemeDark = useAppTheme();
  const first = useFirstScreen();
  useOutsideEvents();
  const fontsReady = useAppFonts();

  if (!first || !fontsReady) return null;

  const readyApp = () => {
    startUp(first.user);
    reportScreen();
    followBackButton(goBack);
  };

  return (
    <Providers>
      <PreferencesContext value={{ isThemeDark, toggleTheme }}>
        <StatusBar style={isThemeDark ? 'light' : 'dark'} />
        <NavigationContainer
          ref={navigationRef}
          theme={isThemeDark ? darkTheme : lightTheme}
          linking={linking}
          documentTitle={{ formatter: nameOfPage }}
          initialState={first.state}
          onReady={readyApp}
          onStateChange={reportScreen}
        >
          <PageBehind>
            <MainStack />
          </PageBehind>
          <EmailVerifiedSheet />
          <SheetHost />
          <ActionSheetHost />
          <FlashHost />
        </NavigationContainer>
      </PreferencesContext>
    </Providers>
  );
}
