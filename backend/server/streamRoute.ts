import { me } from './access';
import type { Family } from './family';

export const streamRoutes: Family = (api, world) => {
  api.get('/stream/', { websocket: true }, (socket, request) => {
    world.stream.add(me(request).user.id, socket);
  });
};
