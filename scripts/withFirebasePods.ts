import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/**
 * Takes Firebase for iOS from CocoaPods, with its keys or without: as Swift packages it does not go
 * with static frameworks, and `pod install` stops.
 */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = `$RNFirebaseDisableSPM = true\n${mod.modResults.contents}`;
    return mod;
  });
