import { addOns } from '../seed/addOns';
import type { Family } from '.';

/** What can be ordered beside the paper itself. */
export const featureRoutes: Family = (api) => {
  api.get('/features/vas/', { config: { guest: true } }, async () => ({ objects: addOns }));
};
