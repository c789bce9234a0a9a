import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { announceUpload, checkUpload, linkTo, ownUpload, removeUpload } from '../files/uploads';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { notFound, refuse, validate } from '../server/refusal';
import {
  ACCEPTED_FILE,
  announceApplication,
  applicationOf,
  isDocumentSection,
  placeOf,
  sectionOf,
  viewOf,
} from './application';

const agreement = z.object({ confirmed: z.literal(true, 'Please accept the user agreement.') });

/** The endpoints with which an applicant becomes a writer. */
export const applicationRoutes: Endpoints = (api, world) => {
  const own = (request: FastifyRequest) =>
    applicationOf(world, me(request)) ?? notFound('Your application');

  const ownSection = (request: FastifyRequest) => {
    const { section } = request.params as { section: string };
    return isDocumentSection(section) ? section : notFound('This section');
  };

  api.get('/application/', async (request) => viewOf(world, me(request), own(request)));

  api.post('/application/', async (request) => {
    validate(agreement, request.body);
    const account = me(request);
    if (account.user.role !== 'applicant') {
      refuse('permission_denied', 'Only applicants can start an application.');
    }
    if (applicationOf(world, account)) {
      refuse('already_exists', 'You have already started your application.');
    }
    account.agreementConfirmed = true;
    const row = {
      id: world.state.newId(),
      userId: account.user.id,
      rating: { current: 0, delta: 0 },
      manager: 'Olivia Hart',
      decision: null,
      accepted: [],
      chatId: null,
    };
    world.state.applications.push(row);
    return viewOf(world, account, row);
  });

  api.get('/application/:section/', async (request) =>
    sectionOf(world, me(request), own(request), ownSection(request)),
  );

  api.post('/application/:id/:section/direct-upload/', async (request) => {
    const account = me(request);
    const row = own(request);
    const section = ownSection(request);
    if ((request.params as { id: string }).id !== String(row.id)) notFound('This application');
    if (row.accepted.includes(section)) {
      refuse('section_is_approved', 'This section has been approved already.');
    }
    return announceUpload(world, request, {
      place: placeOf(section),
      stream: 'files_upload',
      onStored: () => announceApplication(world, account),
    });
  });

  api.get('/application/:id/check_file/:front_id/', async (request) => checkUpload(world, request));

  api.get('/application/file/getlink/:id', async (request) =>
    linkTo(world, ownUpload(world, request, 'application')),
  );

  api.delete('/application/file/delete/:id/', async (request) => {
    const upload = ownUpload(world, request, 'application');
    if (upload.file.state === ACCEPTED_FILE) {
      refuse('file_is_accepted', 'You can not delete this file');
    }
    removeUpload(world, upload);
    return {};
  });
};
