import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { ViewTemplate } from '@/core/records/viewTemplate';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { text } from '../server/fields';
import { refuseField, validate } from '../server/refusal';
import { byId } from '../server/world';

const fields = z.object({
  view_key: text.max(100),
  user_id: z.int(),
  title: text.max(200),
  props: z.record(z.string(), z.union([z.string(), z.number(), z.boolean()])),
});

function readFields(request: FastifyRequest) {
  const template = validate(fields, request.body);
  if (template.user_id !== me(request).user.id) refuseField('user_id', 'This is another user.');
  return template;
}

export const viewTemplateRoutes: Endpoints = (api, { state }) => {
  const own = (request: FastifyRequest) =>
    state.viewTemplates.filter(({ user_id }) => user_id === me(request).user.id);
  const named = (request: FastifyRequest) => byId(own(request), request.params, 'This view');

  api.get('/user/view-templates/', async (request) => ({ objects: own(request) }));

  api.post('/user/view-templates/', async (request) => {
    const template: ViewTemplate = { id: state.newId(), ...readFields(request) };
    state.viewTemplates.push(template);
    return template;
  });

  api.get('/user/view-templates/:id/', async (request) => named(request));

  api.patch('/user/view-templates/:id/', async (request) =>
    Object.assign(named(request), readFields(request)),
  );

  api.delete('/user/view-templates/:id/', async (request) => {
    const template = named(request);
    state.viewTemplates = state.viewTemplates.filter((other) => other !== template);
    return {};
  });
};
