import { startAttribution } from '@/platform/measuring/attribution';
import { configureGoogle } from '@/platform/signIn/googleSignIn';
import { logged } from '../log';
import { AppConfig } from '../settings/config';

/** The outside services that start before the first screen. Crash reporting stays off. */
export const ThirdPartyLibs = {
  isGoogleSignIn: true,
  isSentry: false,
  isAppFlyers: true,

  /** Never stops the start of the app: failures are only logged. */
  init() {
    if (this.isGoogleSignIn) configureGoogle(AppConfig.google);
    if (this.isAppFlyers) {
      const debug = AppConfig.mode === 'dev';
      startAttribution({ ...AppConfig.appFlyers, debug }).catch(logged('APP FLYERS ERROR'));
    }
  },
};
