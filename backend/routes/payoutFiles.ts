import type { FastifyRequest } from 'fastify';
import { me } from '../access';
import { page } from '../paging';
import { notFound } from '../refusal';
import { uploadsAt } from '../uploads';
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

  const own = (request: FastifyRequest) => {
    const { id } = request.params as { id: string };
    const { uploads } = world.state;
    const { user } = me(request);
    const isAsked = (upload: (typeof uploads)[number]) =>
      String(upload.file.id) === id &&
      upload.userId === user.id &&
      upload.place.startsWith('payout/');
    return uploads.find(isAsked) ?? notFound('This file');
  };

  api.get('/billing/payment-accounts/file/getlink/:id/', async (request) => ({
    link: `${world.origin}/files/${own(request).path}`,
  }));

  api.delete('/billing/payment-accounts/file/delete/:id/', async (request) => {
    const deleted = own(request);
    world.state.uploads = world.state.uploads.filter((upload) => upload !== deleted);
    return {};
  });
};
