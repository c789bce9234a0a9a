import { platformName } from '@/platform/device/device';
import {
  type MonitoringUser,
  setMonitoringUser,
  startMonitoring,
} from '@/platform/measuring/monitoring';
import { AppConfig } from '../settings/config';

export type DogUser = MonitoringUser | Record<string, never>;

/** Whether the address belongs to the company, letter by letter. */
export function isStaff(email?: string | null) {
  return AppConfig.staffDomains.some((domain) => email?.endsWith(`@${domain}`));
}

/** The monitoring service. Nothing here fails towards its caller. */
export const DataDog = {
  async initialize() {
    try {
      await startMonitoring({
        ...AppConfig.datadog,
        environment: AppConfig.mode,
        service: `crm-native-app-${platformName}`,
      });
      console.log('DataDog Initialized');
    } catch (error) {
      console.log('DataDog Err', error);
    }
  },

  /** An empty record stands for no user. */
  async setDogUser(user: DogUser) {
    try {
      await setMonitoringUser('id' in user ? (user as MonitoringUser) : undefined);
    } catch (error) {
      console.log('DataDog user', error);
    }
  },
};
