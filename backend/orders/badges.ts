import { me } from '../server/access';
import { refuse } from '../server/refusal';
import type { Family } from '../server/family';

export const badgeRoutes: Family = (api) => {
  for (const role of ['customer', 'writer', 'applicant'] as const) {
    api.get(`/order/${role}/badges/`, async (request) => {
      const { badges, user } = me(request);
      if (user.role !== role) refuse('permission_denied', `These badges belong to a ${role}.`);
      return badges;
    });
  }
};
