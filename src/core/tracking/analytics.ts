import * as analytics from '@/platform/measuring/analytics';
import * as attribution from '@/platform/measuring/attribution';
import { log } from '../log';
import { AppConfig } from '../settings/config';

/**
 * Sends one event to analytics and attribution, as it is. Rejects when analytics refuses it.
 * Development builds send nothing.
 */
export async function push(name: string, params?: analytics.EventParams) {
  if (AppConfig.mode === 'dev') return;
  log(`EVENT: ${name}`, params);
  await analytics.logEvent(name, params);
  attribution.logEvent(name, params);
}
