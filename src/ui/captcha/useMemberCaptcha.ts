import { remoteConfig } from '@/platform/settings/remoteConfig';
import { useCaptcha } from './useCaptcha';

/** The check that stands before sensitive requests of signed-in people. */
export const useMemberCaptcha = () => useCaptcha(() => remoteConfig.getBoolean('re_captcha'));
