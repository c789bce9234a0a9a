type Service = 'analytics' | 'attribution' | 'monitoring' | 'messenger';

declare global {
  /** What outside services were told, such as `['analytics', 'screen_view', { … }]`. */
  var __SERVICE_CALLS__: [service: Service, what: string, value?: unknown][] | undefined;
}

/** These services run only on phones. In a browser, the calls to them are recorded for tests. */
export const serviceCalls = (globalThis.__SERVICE_CALLS__ ??= []);
