import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { setI18nConfig } from '@/core/texts';
import { ThirdPartyLibs } from '@/core/tracking/thirdPartyLibs';
import { keepCoveredPages } from '@/platform/screen/coveredPages';
import { keepSplash } from '@/platform/screen/splash';
import { followOtherTabs } from '@/platform/storage/otherTabs';
import { followSpaceKey } from '@/platform/touch/spaceKey';
import { App } from './App';
import { showsStoredUser } from './startUp/restoreUser';

LogBox.ignoreLogs([
  // Some screens return their result through a function among their params.
  'Non-serializable values were found in the navigation state',
  // The stack of the order form has the name of its first screen.
  'Found screens with the same name nested inside one another',
]);
keepSplash();
setI18nConfig();
ThirdPartyLibs.init();
keepCoveredPages();
followSpaceKey();
followOtherTabs('user', showsStoredUser);

registerRootComponent(App);
