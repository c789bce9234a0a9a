import type { AvailabilityPage } from '@/core/settings/remoteConfigDefaults';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    WorksApp: undefined;
    UpdateApp: undefined;
    AvailableApp: AvailabilityPage;
  }
}

export const gateRoutes = defineRoutes({
  WorksApp: {
    load: () => import('./WorksScreen'),
    options: () => ({ title: 'Technical works' }),
  },
  UpdateApp: {
    load: () => import('./UpdateScreen'),
    options: () => ({ title: '', headerShown: false }),
  },
  AvailableApp: {
    load: () => import('./AvailableScreen'),
    options: () => ({ title: '', headerShown: false }),
  },
});
