import * as SplashScreen from 'expo-splash-screen';

/** The splash screen stays until it is hidden. */
export function keepSplash() {
  SplashScreen.setOptions({ fade: true });
  void SplashScreen.preventAutoHideAsync();
}

export const hideSplash = () => SplashScreen.hide();
