import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/**
 * Installs Firebase for iOS from CocoaPods, also in builds that do not use Firebase. Its Swift
 * packages do not work with static frameworks: `pod install` would fail.
 */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = `$RNFirebaseDisableSPM = true\n${mod.modResults.contents}`;
    return mod;
  });
