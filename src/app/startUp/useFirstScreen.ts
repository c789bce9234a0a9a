import type { NavigationContainerProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { startRoute } from '@/auth/enterApp';
import { readViewsAhead } from '@/core/lists/savedView';
import { logged } from '@/core/log';
import { visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import type { User } from '@/core/records/user';
import type { RouteDefinition } from '@/ui/navigation/routes';
import { holdsUserBack } from '../gates/checkGates';
import { stateFromAddress } from '../links/stateFromAddress';
import { shellRoutes } from '../navigation/MainStack';
import { firstTab, tabRoutes } from '../tabs/tabRoutes';
import { restoredRemoteValues } from './remoteConfiguration';
import { restoreUser } from './restoreUser';

interface FirstScreen {
  /** Who was signed in when the app was last closed. */
  user: User | null;
  state: NavigationContainerProps['initialState'];
}

/** Loads the code of the first screens; otherwise they would begin with a spinner. */
async function loadShell({ role }: User) {
  const [screen] = Object.values<RouteDefinition>(tabRoutes[firstTab[role]]);
  await Promise.all([shellRoutes.App.component.load?.(), screen?.component.load?.()]);
}

async function findFirstScreen(): Promise<FirstScreen> {
  await Promise.all([restoredRemoteValues(), visitorsOrders.restore()]);
  const user = holdsUserBack() ? null : await restoreUser();
  if (user?.role === 'writer') readViewsAhead();
  // The app also opens if this code cannot be loaded, or if the role has no tabs of its own.
  if (user) await loadShell(user).catch(logged('Load the first screen'));
  return { user, state: user ? { routes: [await startRoute(user)] } : stateFromAddress() };
}

/** The app's first screen: the shell for a stored user. Undefined while the store is read. */
export function useFirstScreen() {
  const [first, setFirst] = useState<FirstScreen>();
  useEffect(() => void findFirstScreen().then(setFirst), []);
  return first;
}
