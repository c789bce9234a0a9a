export interface AttributionOptions {
  devKey: string;
  /** The App Store's number of the app. */
  appId: string;
  debug: boolean;
}

// Installs are attributed on phones only: a browser reports nothing.

export async function startAttribution(_options: AttributionOptions) {}

/** Never fails: a refusal is only logged. */
export function logEvent(_name: string, _params: Record<string, unknown> = {}) {}

export function setCustomerUserId(_id: string) {}

/** Asks whether the app may follow the user across apps. */
export async function askTrackingPermission() {}
