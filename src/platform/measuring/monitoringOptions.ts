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

/** Errors of SDKs carry a code. */
export type Fault = Error & { code?: unknown };
