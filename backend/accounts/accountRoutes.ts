import { z } from 'zod';
import { announceApplication, applicationOf } from '../application/application';
import { me, meInPath } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { text } from '../server/fields';
import { validate } from '../server/refusal';
import { byId } from '../server/world';
import { blockOf, infoOf } from './account';

const MAX_AVATAR_BYTES = 10 * 1024 * 1024;

const name = z.string().trim().min(1, 'This field may not be blank.').max(50);
const changes = z
  .object({
    first_name: name,
    last_name: name,
    birthdate: z.iso.date('Enter a date as YYYY-MM-DD.').nullable(),
    time_format: z.enum(['12', '24']),
  })
  .partial();
const nightMode = z.object({ night_mode: z.enum(['light', 'dark']) });
const channels = z
  .object({
    sms: z.boolean(),
    inapp: z.boolean(),
    email: z.boolean(),
    push: z.boolean(),
    pop_up: z.boolean(),
  })
  .partial();
const picture = z.object({ file_name: text, content_type: z.enum(['image/png', 'image/jpeg']) });

export const accountRoutes: Endpoints = (api, world) => {
  api.get('/user/block-info/', async (request) => blockOf(world, me(request)));

  api.get('/user/account/', async (request) => infoOf(me(request)));

  api.patch('/user/account/', async (request) => {
    const account = me(request);
    Object.assign(account.info, validate(changes, request.body));
    return infoOf(account);
  });

  api.put('/user/account/', async (request) => {
    const account = me(request);
    account.user.night_mode = validate(nightMode, request.body).night_mode;
    return infoOf(account);
  });

  api.get('/user/:id/settings/', async (request) => meInPath(request).settings);

  api.get('/user/application-agreement/', async (request) => {
    const account = me(request);
    return {
      has_application: applicationOf(world, account) !== undefined,
      is_user_agreement_confirmed: account.agreementConfirmed,
    };
  });

  api.get('/notify/groups/list/:id/', async (request) => meInPath(request).notificationGroups);

  api.put('/notify/groups/update/:id/', async (request) => {
    const group = byId(me(request).notificationGroups, request.params, 'This notification group');
    return Object.assign(group, validate(channels, request.body));
  });

  api.post('/user/:id/avatar/', async (request) => {
    const account = meInPath(request);
    const { profile, user } = account;
    const { content_type } = validate(picture, request.body);
    // A new address for each picture, or every cache would go on showing the old one.
    const path = `avatars/${user.id}-${Date.now()}.${content_type.slice('image/'.length)}`;
    return world.files.ticket(world.origin, {
      path,
      type: content_type,
      maxBytes: MAX_AVATAR_BYTES,
      onStored: () => {
        profile.avatar = path;
        announceApplication(world, account);
      },
    });
  });

  api.delete('/user/:id/avatar/delete/', async (request) => {
    meInPath(request).profile.avatar = null;
    return {};
  });
};
