import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import {
  canAdd,
  fileFor,
  type FileOwner,
  isNewFile,
  listActions,
  orderPlace,
} from '../../files/orderFiles';
import { announceUpload, checkUpload, linkTo } from '../../files/uploads';
import type { OrderRow } from '../../records/order';
import { me } from '../../server/access';
import type { Endpoints } from '../../server/endpoints';
import { page } from '../../server/paging';
import { notFound, refuse, validate } from '../../server/refusal';
import { isParty, visibleOrder } from '../access';
import { announceOrder } from '../announce';
import { announceFile } from './announceFile';

const OWNERS = ['customer', 'executor'] as const;
const KINDS = { customer: 'CUSTOMER_FILE', executor: 'EXECUTOR_FILE' } as const;

const typed = z.object({ document_type: z.coerce.number().int().optional() });

/** The files that both sides of an order exchange. */
export const orderFileRoutes: Endpoints = (api, world) => {
  const orderOf = (request: FastifyRequest, owner: FileOwner) => {
    const person = me(request);
    const row = visibleOrder(world, person, (request.params as { id: string }).id);
    // A writer who may bid can read the customer's files, but not those of the hired writer.
    return owner === 'customer' || isParty(person, row) ? row : notFound('This order');
  };

  const filesOf = (request: FastifyRequest, row: OrderRow, owners: readonly FileOwner[]) => {
    const places = owners.map((owner) => orderPlace(row.id, owner));
    return world.state.uploads
      .filter(({ place, file }) => places.includes(place) && !file.is_deleted)
      .map((upload) => fileFor(me(request), row, upload));
  };

  /** The file that the path names, in an order that the user may see. */
  const fileOf = (request: FastifyRequest) => {
    const { id } = request.params as { id: string };
    const upload = world.state.uploads.find(
      ({ file, place }) => String(file.id) === id && place.startsWith('order/'),
    );
    const [, orderId, owner] = upload?.place.split('/') ?? [];
    const row = upload && visibleOrder(world, me(request), orderId);
    const isOpen = row && (owner === 'customer' || isParty(me(request), row));
    return isOpen ? { upload, row, owner: owner as FileOwner } : notFound('This file');
  };

  for (const owner of OWNERS) {
    api.post(`/order/:id/file/direct-upload/${owner}/`, async (request) => {
      const row = orderOf(request, owner);
      if (!canAdd(me(request), row, owner)) {
        refuse('permission_denied', 'No files can be added to this order.');
      }
      const { document_type } = validate(typed, request.body);
      const { general, addons } = world.state.directory.order_file_types;
      const title =
        document_type === undefined ? undefined : { ...general, ...addons }[document_type];
      if (document_type !== undefined && !title) refuse('invalid_type', 'There is no such type.');
      return announceUpload(world, request, {
        place: orderPlace(row.id, owner),
        stream: `${owner}_files`,
        details: { file_type: KINDS[owner], ...(title && { document_type: title }) },
        onStored: (file) => announceFile(world, row, owner, file),
      });
    });

    api.get(`/order/file/${owner}/:id/list/`, async (request) => {
      const row = orderOf(request, owner);
      return {
        ...page(filesOf(request, row, [owner]), request.query),
        actions: listActions(me(request), row, owner),
      };
    });

    api.get(`/order/file/${owner}/:id/check/:front_id/`, async (request) =>
      checkUpload(world, request),
    );

    api.get(`/order/file/${owner}/getlink/:id/`, async (request) => {
      const { upload, row } = fileOf(request);
      const person = me(request);
      if (upload.file.is_deleted || row.locked) {
        refuse('file_unavailable', 'This file can not be downloaded.');
      }
      if (isParty(person, row) && upload.userId !== person.user.id) {
        upload.file.file_download_date ??= new Date().toISOString();
        announceOrder(world, row);
      } else if (isNewFile(person, upload)) {
        upload.openedBy = { ...upload.openedBy, [person.user.id]: new Date().toISOString() };
        announceOrder(world, row);
      }
      return linkTo(world, upload);
    });

    api.delete(`/order/file/${owner}/delete/:id/`, async (request) => {
      const found = fileOf(request);
      const seen = fileFor(me(request), found.row, found.upload);
      if (found.owner !== owner || !seen.actions?.can_delete) {
        refuse('permission_denied', 'You can not delete this file');
      }
      // Only marked as deleted, so that messages with this file can say so.
      found.upload.file.is_deleted = true;
      return {};
    });
  }

  api.get('/order/:id/all-files/', async (request) => {
    const row = orderOf(request, 'executor');
    return { objects: filesOf(request, row, OWNERS) };
  });
};
