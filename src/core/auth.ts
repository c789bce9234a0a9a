import { openMailService } from './auth/mailApp';
import { forgotPass } from './auth/passwordAlert';
import { sessionRequests } from './auth/requests';
import { SessionUser } from './auth/sessionUser';
import { signInRequests } from './auth/signIn';

/** The session: who is signed in, and the requests that begin, guard and end it. */
export const Auth = Object.assign(new SessionUser(), {
  ...signInRequests,
  ...sessionRequests,
  forgotPass,
  openMailService,
});
