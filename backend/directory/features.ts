import { addOns } from './addOns';
import type { Family } from '../server/family';

/** What can be ordered beside the paper itself. */
export const featureRoutes: Family = (api) => {
  api.get('/features/vas/', { config: { guest: true } }, async () => ({ objects: addOns }));
};
