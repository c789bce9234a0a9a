import { z } from 'zod';
import { me, meInPath } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { validate } from '../server/refusal';

const chosen = z.object({ array: z.array(z.int()).min(1) });

export const notificationRoutes: Endpoints = (api, { state }) => {
  const own = (userId: number) => state.notifications.filter((row) => row.userId === userId);

  api.get('/notify/inapp/list/:id/', async (request) => {
    const rows = own(meInPath(request).user.id).map(({ userId: _userId, ...row }) => row);
    return page(rows, request.query);
  });

  api.post('/notify/inapp/read/', async (request) => {
    const { array } = validate(chosen, request.body);
    for (const row of own(me(request).user.id)) row.read ||= array.includes(row.id);
    return {};
  });

  api.get('/notify/inapp/all/', async (request) => {
    for (const row of own(me(request).user.id)) row.read = true;
    return {};
  });
};
