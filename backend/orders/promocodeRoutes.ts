import { z } from 'zod';
import { me, meInPath } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { refuse, validate } from '../server/refusal';
import { byId } from '../server/world';
import { codeView, isActive, isCode, ordersWith } from './promocodes';

const list = z.object({ state: z.enum(['active', 'inactive']) });
const check = z.object({ promocode: z.string() });

export const promocodeRoutes: Endpoints = (api, world) => {
  const codesOf = (userId: number) => world.state.promocodes.filter((row) => row.userId === userId);
  const active = (userId: number) =>
    codesOf(userId)
      .map((row) => codeView(world, row))
      .filter(isActive);

  api.get('/user/:id/promocode/', async (request) => {
    const { id } = meInPath(request).user;
    const isWanted = validate(list, request.query).state === 'active';
    const codes = codesOf(id).map((row) => codeView(world, row));
    return page(
      codes.filter((code) => isActive(code) === isWanted),
      request.query,
    );
  });

  api.get('/promocode/available/', async (request) => ({ objects: active(me(request).user.id) }));

  api.get('/promocode/check/', { config: { guest: true } }, async (request) => {
    const { promocode } = validate(check, request.query);
    if (!request.account) refuse('promocode_account', 'Sign in to use your promo codes.');
    const row = codesOf(request.account.user.id).find((one) => isCode(one, promocode));
    if (!row) refuse('promocode_not_found', 'This promo code does not exist.');
    const code = codeView(world, row);
    if (code.available === 0) refuse('promocode_used', 'This promo code has been used already.');
    if (!isActive(code)) refuse('promocode_expired', 'This promo code has expired.');
    return code;
  });

  api.get('/promocode/:id/orders/', async (request) => {
    const row = byId(codesOf(me(request).user.id), request.params, 'This promo code');
    const used = ordersWith(world, row).map(({ id, placed }) => ({
      order_id: id,
      used_date: placed?.date ?? '',
    }));
    return page(used, request.query);
  });
};
