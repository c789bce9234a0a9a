import type { NavigationContainerProps } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { startRoute } from '@/auth/signInHandOver';
import type { User } from '@/core/records/user';
import { pageState } from '../links/pageState';
import { isGated } from './gates';
import { restoredRemoteValues } from './remoteConfiguration';
import { restoreUser } from './restoreUser';

interface FirstScreen {
  /** Who was signed in when the app was last closed. */
  user: User | null;
  state: NavigationContainerProps['initialState'];
}

async function findFirstScreen(): Promise<FirstScreen> {
  await restoredRemoteValues();
  // Gates that may close the app come before the user.
  const user = isGated() ? null : await restoreUser();
  return { user, state: user ? { routes: [startRoute(user)] } : pageState() };
}

/** Where the app begins: a stored user in the shell. Nothing while the phone's store is read. */
export function useFirstScreen(onRestored: (user: User) => void) {
  const [first, setFirst] = useState<FirstScreen>();
  const begin = useEffectEvent((found: FirstScreen) => {
    if (found.user) onRestored(found.user);
    setFirst(found);
  });
  useEffect(() => void findFirstScreen().then((found) => begin(found)), []);
  return first;
}
