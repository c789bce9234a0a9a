import type { Endpoints } from '../server/endpoints';
import { addOns } from './addOns';

/** What can be ordered beside the paper itself. */
export const featureRoutes: Endpoints = (api) => {
  api.get('/features/vas/', { config: { guest: true } }, async () => ({ objects: addOns }));
};
