import { withTimeout } from '@/core/later';
import { log } from '@/core/log';
import { remoteConfigDefaults } from '@/core/settings/remoteConfigDefaults';
import { remoteValuesActivated } from '@/core/settings/remoteSwitch';
import { Storage } from '@/core/storage';
import { remoteConfig } from '@/platform/settings/remoteConfig';

const CACHE_SECONDS = 150;
/** How long the start waits for the values that the phone has stored. */
const STORE_PATIENCE = 1000;

async function restoreValues() {
  try {
    await remoteConfig.setDefaults(remoteConfigDefaults);
    remoteValuesActivated.next();
  } catch (error) {
    log('Restore the remote configuration', error);
  }
}

let restored: Promise<void> | undefined;

/** Resolves when the values that the last run left can be read. */
export function restoredRemoteValues() {
  restored ??= restoreValues();
  return withTimeout(STORE_PATIENCE, restored);
}

export async function loadRemoteConfiguration() {
  await restoredRemoteValues();
  try {
    await remoteConfig.fetch(CACHE_SECONDS);
  } catch (error) {
    log('Fetch config', error);
  }
  try {
    const activated = await remoteConfig.fetchAndActivate();
    remoteValuesActivated.next();
    // Writers' profiles read it from the store.
    await Storage.storeData('show_reviews', remoteConfig.getString('show_reviews'));
    log(
      activated
        ? 'Configs were retrieved from the backend and activated.'
        : 'No configs were fetched from the backend, and the local configs were already activated',
    );
  } catch (error) {
    log('Configs fetched failed', error);
  }
}
