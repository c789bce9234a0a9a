import { faultOf, type RequiredSetting } from '@/platform/settings/settingForms';
import { settings, type SettingName } from '@/platform/settings/settings';

export type Mode = 'prod' | 'dev' | 'local';

function required(name: RequiredSetting) {
  const fault = faultOf(name, settings[name]);
  if (fault) throw new Error(fault);
  return settings[name] ?? '';
}

function optional(name: SettingName) {
  return settings[name] ?? '';
}

/** A base address to which paths beginning with "/" are added. */
function base(name: RequiredSetting) {
  return required(name).replace(/\/+$/, '');
}

const product = {
  reCaptchaSiteKey: optional('RECAPTCHA_SITE_KEY'),
  projectName: 'Quorvel',
  google: optional('GOOGLE_CLIENT_ID'),
  /** Dollars. */
  maxAmount: 3000,
  /** Seconds. */
  depositTimer: 15,
  playMarket: `market://details?id=${optional('ANDROID_APP_ID')}&referrer=utm_source%3Dupdate_link%26utm_medium%3Dapk`,
  iosMarket: optional('IOS_MARKET'),
  /** Store pages of an app that shows sign-in codes. */
  authenticator: {
    android: optional('AUTHENTICATOR_ANDROID'),
    ios: optional('AUTHENTICATOR_IOS'),
  },
  /** Opens most of the documents that people exchange here. */
  googleDocs: 'market://details?id=com.google.android.apps.docs.editors.docs',
  sentry: optional('SENTRY'),
  appFlyers: { devKey: optional('APPSFLYER_DEV_KEY'), appId: optional('APPSFLYER_APP_ID') },
  growthbook: { dev: optional('GROWTHBOOK_DEV'), prod: optional('GROWTHBOOK_PROD') },
  growthbookHost: optional('GROWTHBOOK_HOST'),
  sleekplan: { dev: optional('SLEEKPLAN_DEV'), prod: optional('SLEEKPLAN_PROD') },
  datadog: {
    clientToken: optional('DATADOG_CLIENT_TOKEN'),
    applicationId: optional('DATADOG_APPLICATION_ID'),
    firstPartyHost: optional('DATADOG_HOST'),
  },
  staffDomains: optional('STAFF_DOMAINS')
    .split(/[\s,]+/)
    .filter(Boolean),
  /** The company that runs the service; legal texts name it. */
  operator: optional('OPERATOR'),
  /** The documents that writers and applicants read, by the names they are kept under. */
  documents: {
    agreementNew: optional('AGREEMENT_NEW_URL'),
    agreementOld: optional('AGREEMENT_OLD_URL'),
    writerGuide: optional('WRITER_GUIDE_URL'),
  },
  /** The address of the Google Pay page; without it nobody is offered Google Pay. */
  payments: optional('PAYMENTS').replace(/\/+$/, ''),
  supportEmail: optional('SUPPORT_EMAIL'),
  paymentEmail: optional('PAYMENT_EMAIL'),
};

const deployment = {
  mode: required('MODE') as Mode,
  API_URL: base('API_URL'),
  /** Host and path, without a scheme. */
  SOCKET: required('SOCKET').replace(/\/+$/, ''),
  REFERER: base('REFERER'),
  /** Ends in "/". */
  FILES_URL: `${base('FILES_URL')}/`,
  SocketChat: required('SOCKET_CHAT'),
  BILLING: base('BILLING'),
  domain: base('DOMAIN'),
  /** The domain whose links open the app. */
  webDomain: optional('WEB_DOMAIN'),
  API_CLIENT_ID_ANDROID: required('API_CLIENT_ID_ANDROID'),
  API_CLIENT_ID_IOS: required('API_CLIENT_ID_IOS'),
  /** The values of the header `x-secret`. */
  secret: { android: required('SECRET_ANDROID'), ios: required('SECRET_IOS') },
};

/** The one configuration record. */
export const AppConfig = Object.freeze({ ...product, ...deployment });
