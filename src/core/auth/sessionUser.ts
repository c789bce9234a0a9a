import type { User, UserRole } from '../records/user';
import { identifyUser } from './identify';
import { session, userChanged } from './session';

/** Makes this the signed-in user; null stands for nobody. */
export function setUser(user: User | null) {
  session.user = user;
  if (user) identifyUser(user);
  else Object.assign(session, { ended: session.ended + 1, isInterrupted: false });
  userChanged.next();
}

/** Who is signed in, and in which role. */
export class SessionUser {
  get user() {
    return session.user;
  }

  get role() {
    return session.role;
  }

  get currentUserValue() {
    return session.user;
  }

  get isCustomer() {
    return session.user?.role === 'customer';
  }

  get isWriter() {
    return session.user?.role === 'writer';
  }

  get isApplicant() {
    return session.user?.role === 'applicant';
  }

  get isExecutor() {
    return this.isApplicant || this.isWriter;
  }

  /** Chooses the role that a new account is created with. */
  setRole(role: UserRole) {
    session.role = role;
    return role;
  }

  setCurrentUserValue(user: User | null) {
    setUser(user);
  }

  /** Merges live changes into the user. While nobody is signed in, only a whole user is taken. */
  update(fields: Partial<User>) {
    if (!session.user && fields.id === undefined) return;
    this.setCurrentUserValue({ ...session.user, ...fields } as User);
  }
}
