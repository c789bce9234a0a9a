import { me } from '../access';
import { notSignedIn } from '../refusal';
import { clearSessionCookies } from '../sessionCookies';
import type { Family } from '.';

export const sessionRoutes: Family = (api, world) => {
  api.get('/auth/user/', async (request) => me(request).user);

  api.get('/auth/logout/', { config: { guest: true } }, async (request, reply) => {
    // An expired token still belongs to a session that must end: let the client refresh it first.
    if (request.headers.authorization && !request.session) notSignedIn();
    if (request.session) world.sessions.end(request.session.key);
    clearSessionCookies(reply);
    return {};
  });

  api.get('/auth/time/', { config: { guest: true } }, async () => ({
    time: new Date().toISOString(),
  }));
};
