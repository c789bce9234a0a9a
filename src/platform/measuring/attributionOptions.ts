export interface AttributionOptions {
  devKey: string;
  /** The App Store's number of the app. */
  appId: string;
  debug: boolean;
}
