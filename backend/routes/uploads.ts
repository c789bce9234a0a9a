import { me } from '../access';
import { announceUpload, checkUpload } from '../uploads';
import { byId } from '../world';
import type { Family } from '.';

const STREAM = 'files_upload';

/** The papers of payout accounts. */
export const uploadRoutes: Family = (api, world) => {
  api.post('/billing/payment-accounts/:id/file/direct-upload/', async (request) => {
    const { id } = byId(me(request).payoutAccounts, request.params, 'This payment account');
    return announceUpload(world, request, { place: `payout/${id}`, stream: STREAM });
  });

  api.get('/billing/payment-accounts/:id/file/check/:front_id/', async (request) =>
    checkUpload(world, request),
  );
};
