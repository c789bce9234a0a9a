import { ThemeProvider, useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { formColumn, lightTheme, themeColors, useThemeStyles } from '@/ui/theme';
import { AuthLogo } from './AuthLogo';

/** On screens lower than this, in points, the form needs some of the space around the emblem. */
const ROOMY = 600;

/** The emblem over a card that is white in both themes. */
export function AuthPage({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { baseStyles } = useThemeStyles();
  const { top, bottom } = useSafeAreaInsets();
  const room = useWindowDimensions().height < ROOMY ? 16 : 32;
  return (
    <KeyboardPage style={baseStyles.bgAuth} contentStyle={styles.page}>
      {isFocused && <StatusBar style="light" />}
      {/* Shows when the page is pulled up beyond its end. */}
      <View style={baseStyles.fixBackground} />
      <View style={[styles.emblem, { paddingTop: top + room, paddingBottom: room }]}>
        <AuthLogo />
      </View>
      {navigation.canGoBack() && (
        <PressableScale
          accessibilityLabel="Go back"
          hitSlop={8}
          handlePress={navigation.goBack}
          style={[styles.back, { top: top + 8 }]}
        >
          <SvgIcon url={svgList.left} color={themeColors.white} />
        </PressableScale>
      )}
      <View style={[baseStyles.authFormContainer, styles.card, { paddingBottom: bottom + 16 }]}>
        <View style={[styles.column, formColumn]}>
          <ThemeProvider value={lightTheme}>{children}</ThemeProvider>
        </View>
      </View>
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { maxWidth: '100%' },
  emblem: { alignItems: 'center' },
  back: { position: 'absolute', left: 8, padding: 8 },
  card: { paddingTop: 24 },
  column: { flexGrow: 1 },
});
