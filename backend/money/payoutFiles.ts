import type { PaymentAccount } from '@/core/records/billing';
import { announceApplication } from '../application/application';
import {
  announceUpload,
  checkUpload,
  linkTo,
  ownUpload,
  removeUpload,
  uploadsAt,
} from '../files/uploads';
import type { Account } from '../records/account';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { refuse } from '../server/refusal';
import { byId, type World } from '../server/world';
import { payoutPlace } from './payoutTypes';

/** Sets an account to pending while it has documents, and back to unverified when it has none. */
function review(world: World, { user }: Account, account: PaymentAccount): void {
  if (account.state === 'verified') return;
  const isProven = uploadsAt(world, user.id, payoutPlace(account)).length > 0;
  const state = isProven ? 'pending' : 'unverified';
  Object.assign(account, { state, state_title: isProven ? 'Pending' : 'Unverified' });
}

/** The documents that prove a payout account. */
export const payoutFileRoutes: Endpoints = (api, world) => {
  api.get('/billing/payment-accounts/file/:id/file-list/', async (request) => {
    const { payoutAccounts, user } = me(request);
    const account = byId(payoutAccounts, request.params, 'This payment account');
    const isOpen = account.state !== 'verified';
    return {
      ...page(uploadsAt(world, user.id, payoutPlace(account)), request.query),
      actions: { is_upload: isOpen, can_upload: isOpen, is_delete: isOpen, is_download: true },
    };
  });

  api.post('/billing/payment-accounts/:id/file/direct-upload/', async (request) => {
    const owner = me(request);
    const account = byId(owner.payoutAccounts, request.params, 'This payment account');
    if (account.state === 'verified') {
      refuse('already_verified', 'This payment account has been verified already.');
    }
    return announceUpload(world, request, {
      place: payoutPlace(account),
      stream: 'files_upload',
      onStored() {
        review(world, owner, account);
        announceApplication(world, owner);
      },
    });
  });

  api.get('/billing/payment-accounts/:id/file/check/:front_id/', async (request) =>
    checkUpload(world, request),
  );

  api.get('/billing/payment-accounts/file/getlink/:id/', async (request) =>
    linkTo(world, ownUpload(world, request, 'payout')),
  );

  api.delete('/billing/payment-accounts/file/delete/:id/', async (request) => {
    const owner = me(request);
    const upload = ownUpload(world, request, 'payout');
    const account = owner.payoutAccounts.find((one) => payoutPlace(one) === upload.place);
    if (account?.state === 'verified') {
      refuse('already_verified', 'You can not delete this file');
    }
    removeUpload(world, upload);
    if (account) review(world, owner, account);
    return {};
  });
};
