import { me } from '../access';
import { refuse } from '../refusal';
import type { Family } from '.';

export const badgeRoutes: Family = (api) => {
  for (const role of ['customer', 'writer', 'applicant'] as const) {
    api.get(`/order/${role}/badges/`, async (request) => {
      const { badges, user } = me(request);
      if (user.role !== role) refuse('permission_denied', `These badges belong to a ${role}.`);
      return badges;
    });
  }
};
