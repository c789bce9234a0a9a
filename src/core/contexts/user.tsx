import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Auth } from '../auth';
import { userChanged } from '../auth/session';
import { isRefusal } from '../http/apiError';
import type { User } from '../records/user';
import { untilRead } from '../untilRead';

interface UserContextValue {
  user?: User | null;
  /** The token of the feedback board; writers only. */
  sleekplanToken?: string;
  setCurrentUser: (user: User | null) => void;
}

const UserContext = createContext<UserContextValue>({ setCurrentUser: () => undefined });

const setCurrentUser = (user: User | null) => Auth.setCurrentUserValue(user);
const follow = (redraw: () => void) => userChanged.subscribe(redraw);

/** The signed-in user as the screens see it: always the one of `Auth`. */
export function UserAuthProvider({ children }: { children: ReactNode }) {
  const user = useSyncExternalStore(follow, () => Auth.currentUserValue);
  const [board, setBoard] = useState<{ token: string; writerId: number }>();
  const writerId = user?.role === 'writer' ? user.id : undefined;

  useEffect(() => {
    if (writerId === undefined) return;
    return untilRead(async () => {
      const reply = await Auth.getSleekplanToken().catch((failure: unknown) => {
        // A refusal means that this writer has no board.
        if (!isRefusal(failure)) throw failure;
      });
      if (reply) setBoard({ token: reply.token, writerId });
    });
  }, [writerId]);

  const sleekplanToken = board && board.writerId === writerId ? board.token : undefined;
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
