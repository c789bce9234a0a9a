type Service = 'analytics' | 'attribution' | 'monitoring' | 'messenger';

declare global {
  /** What outside services were told, such as `['analytics', 'screen_view', { … }]`. */
  var __SERVICE_CALLS__: [service: Service, what: string, value?: unknown][] | undefined;
}

/** These services know phones only. What a browser tells them is kept for tests to look at. */
export const serviceCalls = (globalThis.__SERVICE_CALLS__ ??= []);
