import { navigationRef } from '@/core/navigation';
import { logScreenView } from '@/platform/analytics';
import { startView } from '@/platform/monitoring';

/** Reports the screen that has come on top, by its route name. */
export function reportScreen(name: string) {
  const key = navigationRef.getCurrentRoute()?.key ?? name;
  void startView(key, name);
  logScreenView(name).catch((failure: unknown) => console.log('Screen view', failure));
}
