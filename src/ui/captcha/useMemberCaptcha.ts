import { remoteConfig } from '@/platform/settings/remoteConfig';
import { useCaptcha } from './useCaptcha';

/** The captcha for sensitive requests of signed-in users. */
export const useMemberCaptcha = () => useCaptcha(() => remoteConfig.getBoolean('re_captcha'));
