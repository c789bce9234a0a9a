import { remoteConfigDefaults } from '@/core/settings/remoteConfigDefaults';
import { remoteValuesActivated } from '@/core/settings/remoteSwitch';
import { signedOut } from '@/core/auth/signOut';
import { Storage } from '@/core/storage';
import { remoteConfig } from '@/platform/remoteConfig';

const CACHE_SECONDS = 150;

/** Writers' profiles read it from the store. */
const storeReviewSwitch = () =>
  Storage.storeData('show_reviews', remoteConfig.getString('show_reviews'));

export async function loadRemoteConfiguration() {
  try {
    await remoteConfig.fetch(CACHE_SECONDS);
  } catch (error) {
    console.log('Fetch config', error);
  }
  try {
    await remoteConfig.setDefaults(remoteConfigDefaults);
    const activated = await remoteConfig.fetchAndActivate();
    remoteValuesActivated.next();
    await storeReviewSwitch();
    // Signing out empties the store.
    signedOut.subscribe(() => void storeReviewSwitch());
    console.log(
      activated
        ? 'Configs were retrieved from the backend and activated.'
        : 'No configs were fetched from the backend, and the local configs were already activated',
    );
  } catch (error) {
    console.log('Configs fetched failed', error);
  }
}
