import { AccountCache } from './accountCache';
import { contactRequests } from './contacts';
import { getCountries, getCountry } from './countries';
import { profileRequests } from './publicProfiles';
import { securityRequests } from './security';
import { settingsRequests } from './settings';
import { socialRequests } from './socials';

/** The account of the signed-in user, and the profiles of others. */
export const Profile = Object.assign(new AccountCache(), {
  ...contactRequests,
  ...profileRequests,
  ...securityRequests,
  ...settingsRequests,
  ...socialRequests,
  getCountries,
  getCountry,
});
