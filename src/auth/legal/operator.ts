import { AppConfig } from '@/core/settings/config';

/** The company behind the product, as legal texts name it. */
export const operator = AppConfig.operator || 'the company that operates Qvl';

export const contact = AppConfig.supportEmail
  ? `at ${AppConfig.supportEmail}`
  : 'through the support chat of the app';
