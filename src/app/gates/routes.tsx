import { defineRoutes } from '@/ui/navigation/routes';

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
