import { z } from 'zod';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { text } from '../server/fields';
import { notSignedIn, validate } from '../server/refusal';
import { clearSessionCookies } from '../server/sessionCookies';
import { endSessions } from '../server/world';
import { boardToken } from './feedbackBoard';

const survey = z.object({ source: text, source_comment: z.string().max(255).optional() });
const guest = { config: { guest: true } };

export const sessionRoutes: Endpoints = (api, world) => {
  api.get('/auth/user/', async (request) => me(request).user);

  api.get('/auth/time/', guest, async () => ({ time: new Date().toISOString() }));

  api.get('/auth/logout/', guest, async (request, reply) => {
    // With an expired token, the session is still open. So the request is refused, and the client
    // renews the token and sends it again.
    if (request.headers.authorization && !request.session) notSignedIn();
    if (request.session) world.sessions.end(request.session.key);
    clearSessionCookies(reply);
    return {};
  });

  api.put('/auth/device-token/add/', async (request) => {
    validate(z.object({ device_token: text }), request.body);
    return {};
  });

  api.get('/auth/sessions/', async (request) =>
    world.sessions.of(me(request).user.id).map((session) => ({
      session_key: session.key,
      device: session.device,
      current: session === request.session,
      ip: session.ip,
      last_activity: session.lastActivity.toISOString(),
    })),
  );

  api.post('/auth/sessions/', async (request) => {
    const { session_key } = validate(z.object({ session_key: text }), request.body);
    endSessions(world, me(request), session_key);
    return {};
  });

  api.delete('/auth/sessions/', async (request) => {
    endSessions(world, me(request));
    return {};
  });

  api.post('/user/create-survey-source/', async (request) => {
    validate(survey, request.body);
    const { user } = me(request);
    user.actions = { ...user.actions, available_first_survey: false };
    return {};
  });

  api.get('/sleekplan/token/', async (request) => ({ token: boardToken(me(request).user.id) }));
};
