import { Auth } from '@/core/auth';
import { logged } from '@/core/log';
import { navigationRef } from '@/core/navigation';
import { logScreenView } from '@/platform/measuring/analytics';
import { startView } from '@/platform/measuring/monitoring';

let current = '';

/** Reports the screen on top by its route name. A visitor starts on "Welcome", which reports itself. */
export function reportScreen() {
  const { name, key } = navigationRef.getCurrentRoute() ?? { name: '', key: '' };
  if (name === current) return;
  const isStart = current === '';
  current = name;
  void startView(key, name);
  if (isStart && !Auth.currentUserValue) return;
  logScreenView(name).catch(logged('Report a screen'));
}
