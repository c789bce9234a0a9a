import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { ThirdPartyLibs } from '@/core/tracking/thirdPartyLibs';
import { setI18nConfig } from '@/core/texts';
import { fixFontScale } from '@/platform/fontScale';
import { App } from './App';

SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();
setI18nConfig();
ThirdPartyLibs.init();
fixFontScale();

registerRootComponent(App);
