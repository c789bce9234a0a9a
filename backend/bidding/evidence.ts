import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { OrderRow } from '../records/order';
import { me } from '../server/access';
import { refuseField, validate } from '../server/refusal';
import type { World } from '../server/world';

const MOST_FILES = 10;

const sent = z.object({ files_ids: z.array(z.int()).max(MOST_FILES).nullish() });

/** Files that a customer adds as evidence go to support and are no longer the customer's own. */
export function giveToSupport(world: World, request: FastifyRequest, { id }: OrderRow): void {
  const wanted = new Set(validate(sent, request.body).files_ids);
  const files = world.state.uploads.filter(
    ({ file, place, userId }) =>
      wanted.has(file.id) && place === `comment/${id}` && userId === me(request).user.id,
  );
  if (files.length < wanted.size) refuseField('files_ids', 'A file is no longer there.');
  for (const upload of files) upload.place = `cancellation/${id}`;
}
