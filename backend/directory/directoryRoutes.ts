import { me } from '../server/access';
import type { Family } from '../server/family';

export const directoryRoutes: Family = (api, world) => {
  api.get('/directory/', async (request) => {
    const { recentSubjects } = me(request);
    const subjects = world.state.directory.subjects.map((subject) => ({
      ...subject,
      recent: recentSubjects.includes(subject.value),
    }));
    return { ...world.state.directory, subjects };
  });

  api.get('/directory/external/', { config: { guest: true } }, async () => world.state.directory);
};
