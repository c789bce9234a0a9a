import { openMailService } from './mailApp';
import { forgotPass } from './passwordAlert';
import { sessionRequests } from './requests';
import { SessionUser } from './sessionUser';
import { signInRequests } from './signIn';

/** The session: who is signed in, and the requests that begin, guard and end it. */
export const Auth = Object.assign(new SessionUser(), {
  ...signInRequests,
  ...sessionRequests,
  forgotPass,
  openMailService,
});
