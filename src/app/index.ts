import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { heldSession } from '@/core/auth/session';
import { endHeldSession, giveUpInterrupted } from '@/core/auth/signOut';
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
Object.assign(heldSession, { end: endHeldSession, giveUpInterrupted });
ThirdPartyLibs.init();
keepCoveredPages();
followSpaceKey();

followOtherTabs('user', isStoredUser);

registerRootComponent(App);
