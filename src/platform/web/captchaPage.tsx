import { serverOrigin } from '../settings/serverOrigin';
import { WebPage } from './webPage';

interface CaptchaPageProps {
  siteKey: string;
  /** The web site that the site key belongs to. */
  baseUrl: string;
  dark: boolean;
  /** Hears the token, or "cancel", "error" or "expired". */
  onAnswer: (answer: string) => void;
}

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
