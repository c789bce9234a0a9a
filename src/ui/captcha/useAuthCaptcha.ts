import { gb } from '@/core/settings/featureFlags';
import { useCaptcha } from './useCaptcha';

/** The captcha for requests of people who are not signed in. */
export const useAuthCaptcha = () => useCaptcha(() => gb.isOn('recaptcha_auth'));
