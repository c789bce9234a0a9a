import type { Family } from '../server/family';
import { addOns } from './addOns';

/** What can be ordered beside the paper itself. */
export const featureRoutes: Family = (api) => {
  api.get('/features/vas/', { config: { guest: true } }, async () => ({ objects: addOns }));
};
