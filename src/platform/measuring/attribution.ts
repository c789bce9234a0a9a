import type { AttributionOptions } from './attributionOptions';
import { serviceCalls } from './serviceCalls';

export async function startAttribution(_options: AttributionOptions) {}

/** Never fails: what the service refuses is lost. */
export function logEvent(name: string, params: Record<string, unknown> = {}) {
  serviceCalls.push(['attribution', name, params]);
}

export function setCustomerUserId(id: string) {
  serviceCalls.push(['attribution', 'user id', id]);
}

/** Asks whether the app may follow the user across apps. */
export async function askTrackingPermission() {}
