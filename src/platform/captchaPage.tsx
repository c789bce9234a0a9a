import { useEffect, useEffectEvent, useRef } from 'react';
import { serverOrigin } from './serverOrigin';

export interface CaptchaPageProps {
  siteKey: string;
  /** The web site that the site key belongs to. */
  baseUrl: string;
  dark: boolean;
  /** Hears the token, or "cancel", "error" or "expired". */
  onAnswer: (answer: string) => void;
}

/** In a browser the local server's page stands in for the check. */
export function CaptchaPage({ dark, onAnswer }: CaptchaPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ origin, source, data }: MessageEvent<unknown>) => {
    const isExpected = origin === serverOrigin && source === frame.current?.contentWindow;
    if (isExpected && typeof data === 'string') onAnswer(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Captcha"
      src={`${serverOrigin}/dev/captcha?origin=${encodeURIComponent(location.origin)}`}
      style={{ flex: 1, border: 0, colorScheme: dark ? 'dark' : 'light' }}
    />
  );
}
