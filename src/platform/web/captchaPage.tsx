import { serverOrigin } from '../settings/serverOrigin';
import type { CaptchaPageProps } from './captchaPageProps';
import { WebPage } from './webPage';

/** In a browser the local server's page stands in for the check. */
export function CaptchaPage({ onAnswer }: CaptchaPageProps) {
  return (
    <WebPage
      title="Captcha"
      source={{ uri: `${serverOrigin}/dev/captcha` }}
      onMessage={onAnswer}
      onFailed={() => onAnswer('error')}
    />
  );
}
