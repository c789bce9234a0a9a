import { GrowthBook, setPolyfills, type TrackingCallback } from '@growthbook/growthbook-react';
import { platformName, uniqueId } from '@/platform/device/device';
import { sessionId } from '@/platform/measuring/analytics';
import { SERVICE_PREFIX } from '@/platform/storage/textStore';
import { session } from '../auth/session';
import { log } from '../log';
import { Storage } from '../storage';
import { sendEvent } from '../tracking/sendEvent';
import { AppConfig } from './config';

const REFRESH_INTERVAL = 10 * 60_000;

const isDev = AppConfig.mode === 'dev';

/** Reports which variation of an experiment the user sees. */
const trackExposure: TrackingCallback = async (experiment, { key: variation }) => {
  const userId = session.user?.id;
  const gaClientId = await sessionId().catch(() => undefined);
  sendEvent('experiment_id', {
    experiment_id: `${experiment.key}:${variation}`,
    ...(gaClientId !== undefined && { ga_client_id: gaClientId }),
    ...(userId !== undefined && { customer_id: String(userId) }),
  });
  log(`Experiment Viewed ${experiment.key} ${variation}`);
};

// The client keeps the last flags for the next start, and knows only a browser's store by itself.
// They are the phone's, not the user's: signing out leaves them.
setPolyfills({
  localStorage: {
    getItem: async (key) => (await Storage.getData(SERVICE_PREFIX + key)) ?? null,
    setItem: (key, value) => Storage.storeData(SERVICE_PREFIX + key, value),
  },
});

/** The one feature-flag client. */
export const gb = new GrowthBook({
  apiHost: AppConfig.growthbookHost,
  clientKey: isDev ? AppConfig.growthbook.dev : AppConfig.growthbook.prod,
  enableDevMode: isDev,
  // A flag that is switched in the local backend counts at the next start.
  disableCache: AppConfig.mode === 'local',
  trackingCallback: trackExposure,
});

/** Removes the user's attributes. The phone's stay: flags use them to reach a share of phones. */
export async function forgetFlagUser() {
  const { id, device } = gb.getAttributes();
  await gb.setAttributes({ id, device });
}

/** Fetches the flags and keeps them fresh: a browser is told of changes, a phone has to ask. */
export async function loadFeatureFlags() {
  const id = await uniqueId().catch(() => undefined);
  await gb.setAttributes({ ...gb.getAttributes(), id, device: platformName });
  // The local backend does not send changes.
  const hearsChanges = typeof EventSource === 'function' && AppConfig.mode !== 'local';
  await gb.init(hearsChanges ? { streaming: true } : { pollingInterval: REFRESH_INTERVAL });
}
