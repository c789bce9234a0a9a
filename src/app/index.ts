import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { setI18nConfig } from '@/core/texts';
import { ThirdPartyLibs } from '@/core/tracking/thirdPartyLibs';
import { keepCoveredPages } from '@/platform/screen/coveredPages';
import { followOtherTabs } from '@/platform/storage/otherTabs';
import { followSpaceKey } from '@/platform/touch/spaceKey';
import { App } from './App';
import { isStoredUser } from './startUp/restoreUser';

SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();
setI18nConfig();
ThirdPartyLibs.init();
keepCoveredPages();
followSpaceKey();
followOtherTabs('user', isStoredUser);

registerRootComponent(App);
