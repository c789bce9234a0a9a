import type { FastifyRequest } from 'fastify';
import { announceUpload, checkUpload, linkTo, removeUpload } from '../../files/uploads';
import type { StoredUpload } from '../../records/upload';
import { me } from '../../server/access';
import type { Endpoints } from '../../server/endpoints';
import { notFound } from '../../server/refusal';
import { isParty, visibleOrder } from '../access';

const COMMENT_FILES_LAST_MS = 24 * 3_600_000;

/** What is attached to the comment that ends a contract, until the comment is sent. */
export const commentFileRoutes: Endpoints = (api, world) => {
  const own = (request: FastifyRequest): StoredUpload => {
    const { id } = request.params as { id: string };
    const upload = world.state.uploads.find(
      ({ file, place, userId }) =>
        String(file.id) === id && place.startsWith('comment/') && userId === me(request).user.id,
    );
    const isThere = upload && new Date(upload.file.expiration_date ?? 0) > new Date();
    return isThere ? upload : notFound('This file');
  };

  api.post('/order/:id/file/direct-upload/comment/', async (request) => {
    const row = visibleOrder(world, me(request), (request.params as { id: string }).id);
    if (!isParty(me(request), row)) notFound('This order');
    return announceUpload(world, request, {
      place: `comment/${row.id}`,
      stream: 'customer_files',
      details: { expiration_date: new Date(Date.now() + COMMENT_FILES_LAST_MS).toISOString() },
    });
  });

  api.get('/order/file/comment/:id/check/:front_id/', async (request) =>
    checkUpload(world, request),
  );

  api.get('/files/tmp/getlink/:id/', async (request) => linkTo(world, own(request)));

  api.delete('/files/tmp/:id/', async (request) => {
    removeUpload(world, own(request));
    return {};
  });
};
