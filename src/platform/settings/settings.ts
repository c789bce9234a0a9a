import { withAddresses } from './addresses';
import { builtSettings, type Settings } from './builtSettings';

declare global {
  /** Settings that the page brings along; they win over the built-in ones. */
  var __SETTINGS__: Settings | undefined;
}

export type { SettingName, Settings } from './builtSettings';

const page = globalThis.location?.origin;

/** The deployment settings as texts, not checked. */
export const settings: Settings = withAddresses({
  ...builtSettings,
  API_URL: builtSettings.API_URL || (page && `${page}/api`),
  ...globalThis.__SETTINGS__,
});
