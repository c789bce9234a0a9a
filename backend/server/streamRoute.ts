import { me } from './access';
import type { Endpoints } from './endpoints';

export const streamRoutes: Endpoints = (api, world) => {
  api.get('/stream/', { websocket: true }, (socket, request) => {
    world.stream.add(me(request).user.id, socket);
  });
};
