import type { Fault, MonitoringOptions, MonitoringUser } from './monitoringOptions';
import { serviceCalls } from './serviceCalls';

export type { MonitoringOptions, MonitoringUser } from './monitoringOptions';

let isStarted = false;

export async function startMonitoring(_options: MonitoringOptions) {
  isStarted = true;
}

/** Like the service on phones, it ignores what it is told before it has started. */
export async function setMonitoringUser(user: MonitoringUser | undefined) {
  if (isStarted) serviceCalls.push(['monitoring', 'user', user]);
}

/** Reports an error. `during` says what was being done. */
export function reportFault(during: string, { name, code }: Fault) {
  serviceCalls.push(['monitoring', 'fault', { during, name, code }]);
}

/** Begins a screen's view and ends the one before. */
export async function startView(_key: string, name: string) {
  serviceCalls.push(['monitoring', 'view', name]);
}
