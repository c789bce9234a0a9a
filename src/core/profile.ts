import { AccountCache } from './profile/accountCache';
import { contactRequests } from './profile/contacts';
import { getCountries, getCountry } from './profile/countries';
import { profileRequests } from './profile/publicProfiles';
import { securityRequests } from './profile/security';
import { settingsRequests } from './profile/settings';
import { socialRequests } from './profile/socials';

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
