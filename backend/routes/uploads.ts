import { me } from '../access';
import { notFound } from '../refusal';
import { announceUpload, checkUpload } from '../uploads';
import { byId } from '../world';
import type { Family } from '.';

const STREAM = 'files_upload';
const SECTIONS = ['id_verification', 'education', 'experience', 'samples'];

/** The papers of applicants and of payout accounts. */
export const uploadRoutes: Family = (api, world) => {
  api.post('/application/:id/:section/direct-upload/', async (request) => {
    const { section = '' } = request.params as { section?: string };
    if (me(request).user.role !== 'applicant' || !SECTIONS.includes(section)) {
      notFound('This section');
    }
    return announceUpload(world, request, { place: `application/${section}`, stream: STREAM });
  });

  api.get('/application/:id/check_file/:front_id/', async (request) => checkUpload(world, request));

  api.post('/billing/payment-accounts/:id/file/direct-upload/', async (request) => {
    const { id } = byId(me(request).payoutAccounts, request.params, 'This payment account');
    return announceUpload(world, request, { place: `payout/${id}`, stream: STREAM });
  });

  api.get('/billing/payment-accounts/:id/file/check/:front_id/', async (request) =>
    checkUpload(world, request),
  );
};
