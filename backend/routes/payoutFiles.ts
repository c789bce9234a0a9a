import { me } from '../access';
import { page } from '../paging';
import {
  announceUpload,
  checkUpload,
  linkTo,
  ownUpload,
  removeUpload,
  uploadsAt,
} from '../uploads';
import { byId } from '../world';
import type { Family } from '.';

/** The papers that prove a payout account. */
export const payoutFileRoutes: Family = (api, world) => {
  api.get('/billing/payment-accounts/file/:id/file-list/', async (request) => {
    const { payoutAccounts, user } = me(request);
    const { id, state } = byId(payoutAccounts, request.params, 'This payment account');
    const isOpen = state !== 'verified';
    return {
      ...page(uploadsAt(world, user.id, `payout/${id}`), request.query),
      actions: { is_upload: isOpen, can_upload: isOpen, is_delete: isOpen, is_download: true },
    };
  });

  api.post('/billing/payment-accounts/:id/file/direct-upload/', async (request) => {
    const { id } = byId(me(request).payoutAccounts, request.params, 'This payment account');
    return announceUpload(world, request, { place: `payout/${id}`, stream: 'files_upload' });
  });

  api.get('/billing/payment-accounts/:id/file/check/:front_id/', async (request) =>
    checkUpload(world, request),
  );

  api.get('/billing/payment-accounts/file/getlink/:id/', async (request) =>
    linkTo(world, ownUpload(world, request, 'payout')),
  );

  api.delete('/billing/payment-accounts/file/delete/:id/', async (request) => {
    removeUpload(world, ownUpload(world, request, 'payout'));
    return {};
  });
};
