import type { MonitoringOptions, MonitoringUser } from './monitoringOptions';

export type { MonitoringOptions, MonitoringUser } from './monitoringOptions';

// The monitoring service watches phones only: a browser reports nothing.

export async function startMonitoring(_options: MonitoringOptions) {}

export async function setMonitoringUser(_user: MonitoringUser | undefined) {}

/** Begins a screen's view and ends the one before. */
export async function startView(_key: string, _name: string) {}
