import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { notFound, validate } from '../server/refusal';

const product = z.object({ product_id: z.coerce.number() });

/** Only these have sources and a citation style. */
const WRITTEN: QuantityTypeKey[] = ['pages', 'slides', 'slides_with_notes'];

export const directoryRoutes: Endpoints = (api, world) => {
  api.get('/directory/', async (request) => {
    const { recentSubjects } = me(request);
    const subjects = world.state.directory.subjects.map((subject) => ({
      ...subject,
      recent: recentSubjects.includes(subject.value),
    }));
    return { ...world.state.directory, subjects };
  });

  const guest = { config: { guest: true } };
  api.get('/directory/external/', guest, async () => world.state.directory);

  const details = async ({ query }: FastifyRequest): Promise<AssignmentTypeDetails> => {
    const { product_id } = validate(product, query);
    const type = world.state.directory.types.find(({ value }) => value === product_id);
    if (!type) notFound('This assignment type');
    const is_visible = WRITTEN.includes(type.quantity_type_key);
    return {
      quantity_type_key: type.quantity_type_key,
      fields: ['style', 'sources'].map((key_field) => ({ key_field, is_visible })),
    };
  };
  api.get('/directory/fields-details/', details);
  api.get('/directory/external/fields-details/', guest, details);
};
