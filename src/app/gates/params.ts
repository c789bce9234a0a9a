import type { AvailabilityPage } from '@/core/settings/remoteConfigDefaults';

declare module '@/core/navigation' {
  interface Routes {
    WorksApp: undefined;
    UpdateApp: undefined;
    AvailableApp: AvailabilityPage;
  }
}
