import { AppConfig } from '@/core/config';
import { gb } from '@/core/featureFlags';
import { useCaptcha } from '@/ui/captcha/useCaptcha';

/** The check that stands before requests of people who are not signed in. */
export function useAuthCaptcha() {
  const { askCaptcha, captcha } = useCaptcha();

  /** Resolves to what the request has to carry, or to nothing when it must not be sent. */
  const passCaptcha = async () => {
    if (AppConfig.mode !== 'prod' || !gb.isOn('recaptcha_auth')) return {};
    const token = await askCaptcha();
    return token ? { g_recaptcha_response: token } : undefined;
  };

  return { passCaptcha, captcha };
}
