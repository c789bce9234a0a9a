import { appVersion, platformName } from '@/platform/device/device';
import * as analytics from '@/platform/measuring/analytics';
import { setCustomerUserId } from '@/platform/measuring/attribution';
import { setCrashUser } from '@/platform/measuring/crashReporting';
import { logged } from '../log';
import type { User } from '../records/user';
import { forgetFlagUser, gb } from '../settings/featureFlags';
import { Storage } from '../storage';
import { DataDog, isStaff } from '../tracking/monitoring';

const logFailure = logged('Tell analytics of the user');

/** Stores the user for the next start and tells the outside services who it is. Does not wait. */
export function identifyUser(user: User) {
  const id = String(user.id);
  const { role } = user;
  void Storage.storeData('user', JSON.stringify(user));
  analytics.setUserId(id).catch(logFailure);
  analytics.setUserProperty('role', role).catch(logFailure);
  setCrashUser({ id, role });
  setCustomerUserId(id);
  void DataDog.setDogUser({ id, role, is_staff: isStaff(user.email) });
  void gb.setAttributes({
    ...gb.getAttributes(),
    user_id: user.id,
    role,
    device: platformName,
    exist_verify_email: user.allow_unverified_user,
    app_version: appVersion,
  });
}

/** Tells the outside services that nobody is signed in. */
export function forgetUser() {
  analytics.setUserId(null).catch(logFailure);
  analytics.setUserProperty('role', null).catch(logFailure);
  setCrashUser(undefined);
  setCustomerUserId('');
  void DataDog.setDogUser({});
  void forgetFlagUser();
}
