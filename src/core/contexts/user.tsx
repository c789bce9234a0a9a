import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Auth } from '../auth';
import type { User } from '../records/user';
import { signedOut } from '../auth/signOut';

interface UserContextValue {
  user?: User | null;
  /** The token of the feedback board; writers only. */
  sleekplanToken?: string;
  setCurrentUser: (user: User | null) => void;
}

const UserContext = createContext<UserContextValue>({ setCurrentUser: () => undefined });

/** The signed-in user as the screens see it. */
export function UserAuthProvider({ children }: { children: ReactNode }) {
  const [user, setUser] = useState<User | null>(null);
  const [sleekplanToken, setToken] = useState<string>();

  const setCurrentUser = (next: User | null) => {
    setUser(next);
    if (next?.role !== 'writer') setToken(undefined);
  };

  useEffect(() => signedOut.subscribe(() => setCurrentUser(null)), []);

  useEffect(() => {
    if (user?.role !== 'writer') return;
    let current = true;
    Auth.getSleekplanToken().then(
      (reply) => {
        if (current && reply) setToken(reply.token);
      },
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [user]);

  return <UserContext value={{ user, sleekplanToken, setCurrentUser }}>{children}</UserContext>;
}

export function useUser() {
  const context = useContext(UserContext);
  const role = context.user?.role;
  return {
    ...context,
    id: context.user?.id,
    role,
    isWriter: role === 'writer',
    isCustomer: role === 'customer',
    isApplicant: role === 'applicant',
  };
}
