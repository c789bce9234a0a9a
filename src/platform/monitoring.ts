export interface MonitoringOptions {
  clientToken: string;
  applicationId: string;
  environment: string;
  service: string;
  /** Requests to this host carry tracing headers. */
  firstPartyHost: string;
}

export interface MonitoringUser {
  id: string;
  role: string;
  is_staff: boolean;
}

// The monitoring service watches phones only: a browser reports nothing.

export async function startMonitoring(_options: MonitoringOptions) {}

export async function setMonitoringUser(_user: MonitoringUser | undefined) {}

/** Begins a screen's view and ends the one before. */
export async function startView(_key: string, _name: string) {}
