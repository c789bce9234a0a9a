import { navigationRef } from '@/core/navigation';
import { logScreenView } from '@/platform/analytics';
import { startView } from '@/platform/monitoring';

/** Reports the screen that has come on top. Analytics counts none for the start of the app. */
export function reportScreen(name: string, isStart: boolean) {
  const key = navigationRef.getCurrentRoute()?.key ?? name;
  void startView(key, name);
  if (isStart) return;
  logScreenView(name).catch((failure: unknown) => console.log('Screen view', failure));
}
