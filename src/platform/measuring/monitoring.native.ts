import {
  CoreConfiguration,
  DdRum,
  DdSdkReactNative,
  ErrorSource,
  PropagatorType,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import { Platform } from 'react-native';
import { settings } from '../settings/settings';
import type { Fault, MonitoringOptions, MonitoringUser } from './monitoringOptions';

export type { MonitoringOptions, MonitoringUser } from './monitoringOptions';

const SITE = 'US3';
const SESSION_SAMPLE_PERCENT = 50;
const TRACE_SAMPLE_PERCENT = 10;

const available = Boolean(settings.DATADOG_CLIENT_TOKEN && settings.DATADOG_APPLICATION_ID);

/**
 * Removes the queries from reported addresses, as they may hold an e-mail address or a token. The
 * SDK's own mapper cannot change an address.
 */
function reportWithoutQueries() {
  const { startResource } = DdRum;
  DdRum.startResource = (key, method, address, ...rest) =>
    startResource(key, method, address.replace(/[?#].*/s, ''), ...rest);
}

interface ErrorEvent {
  message: string;
  stacktrace: string;
  context: object;
}

/** An error's message may repeat what somebody has typed. Its name and its lines of code do not. */
const withoutTexts = <Event extends ErrorEvent>({ message, stacktrace, ...event }: Event) => ({
  ...event,
  message: /^\w*Error\b/.exec(stacktrace || message)?.[0] ?? 'Error',
  stacktrace: stacktrace
    .split('\n')
    .filter((line) => /^\s*at .*:\d+\)?$/.test(line))
    .join('\n'),
  context: { ...event.context, '_dd.error.raw': undefined },
});

export async function startMonitoring(options: MonitoringOptions) {
  if (!available) return;
  const { clientToken, environment, applicationId, service, firstPartyHost } = options;
  const tracing = [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT];
  const tracedHosts = firstPartyHost ? [{ match: firstPartyHost, propagatorTypes: tracing }] : [];
  reportWithoutQueries();
  await DdSdkReactNative.initialize(
    new CoreConfiguration(clientToken, environment, TrackingConsent.GRANTED, {
      site: SITE,
      service,
      rumConfiguration: {
        applicationId,
        trackInteractions: true,
        // Labels may hold what somebody has typed.
        useAccessibilityLabel: false,
        trackResources: true,
        // Requests go through Expo's `fetch`, which `trackResources` does not see.
        trackFetchResources: true,
        trackErrors: true,
        errorEventMapper: withoutTexts,
        nativeCrashReportEnabled: true,
        sessionSampleRate: SESSION_SAMPLE_PERCENT,
        resourceTraceSampleRate: TRACE_SAMPLE_PERCENT,
        // On an iPhone, any list, even an empty one, makes the SDK report whole addresses.
        firstPartyHosts: Platform.OS === 'ios' ? undefined : tracedHosts,
      },
    }),
  );
}

export async function setMonitoringUser(user: MonitoringUser | undefined) {
  if (!available) return;
  if (!user) return DdSdkReactNative.clearUserInfo();
  const { id, ...extraInfo } = user;
  await DdSdkReactNative.setUserInfo({ id, extraInfo });
}

/** Reports an error. `during` says what was being done. */
export function reportFault(during: string, { name, stack = '', code }: Fault) {
  if (available) void DdRum.addError(name, ErrorSource.SOURCE, stack, { during, code });
}

/** Begins a screen's view and ends the one before. */
export async function startView(key: string, name: string) {
  if (available) await DdRum.startView(key, name);
}
