import { gb } from '@/core/featureFlags';
import { useCaptcha } from './useCaptcha';

/** The check that stands before requests of people who are not signed in. */
export const useAuthCaptcha = () => useCaptcha(() => gb.isOn('recaptcha_auth'));
