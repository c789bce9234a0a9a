import { registerRootComponent } from 'expo';
import { setI18nConfig } from '@/core/texts';
import { ThirdPartyLibs } from '@/core/tracking/thirdPartyLibs';
import { keepCoveredPages } from '@/platform/screen/coveredPages';
import { keepSplash } from '@/platform/screen/splash';
import { followOtherTabs } from '@/platform/storage/otherTabs';
import { followSpaceKey } from '@/platform/touch/spaceKey';
import { App } from './App';
import { showsStoredUser } from './startUp/restoreUser';

keepSplash();
setI18nConfig();
ThirdPartyLibs.init();
keepCoveredPages();
followSpaceKey();
followOtherTabs('user', showsStoredUser);

registerRootComponent(App);
