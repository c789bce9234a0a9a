import { platformName } from '@/platform/device/device';
import {
  type MonitoringUser,
  setMonitoringUser,
  startMonitoring,
} from '@/platform/measuring/monitoring';
import { log } from '../log';
import { AppConfig } from '../settings/config';

type DogUser = MonitoringUser | Record<string, never>;

/** Whether the address belongs to the company. Capital and small letters count as different. */
export function isStaff(email?: string | null) {
  return AppConfig.staffDomains.some((domain) => email?.endsWith(`@${domain}`));
}

let isStarted = false;
let latestUser: DogUser = {};

/** The monitoring service. Its failures are only logged. */
export const DataDog = {
  async initialize() {
    try {
      await startMonitoring({
        ...AppConfig.datadog,
        environment: AppConfig.mode,
        service: `crm-native-app-${platformName}`,
      });
      log('DataDog Initialized');
      isStarted = true;
      await DataDog.setDogUser(latestUser);
    } catch (error) {
      log('DataDog Err', error);
    }
  },

  /** An empty record stands for no user. Before its start, the service would forget the user. */
  async setDogUser(user: DogUser) {
    latestUser = user;
    if (!isStarted) return;
    try {
      await setMonitoringUser('id' in user ? (user as MonitoringUser) : undefined);
    } catch (error) {
      log('Tell the monitoring of the user', error);
    }
  },
};
