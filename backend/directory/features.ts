import { addOns } from './addOns';
import type { Family } from '../routes';

/** What can be ordered beside the paper itself. */
export const featureRoutes: Family = (api) => {
  api.get('/features/vas/', { config: { guest: true } }, async () => ({ objects: addOns }));
};
