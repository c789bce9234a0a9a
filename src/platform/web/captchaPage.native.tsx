import { useState } from 'react';
import type { CaptchaPageProps } from './captchaPageProps';
import { WebPage } from './webPage';

const SCRIPT = 'https://www.google.com/recaptcha/api.js?hl=en&render=explicit&onload=ask';

const pageOf = (siteKey: string, dark: boolean) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>
      html { color-scheme: ${dark ? 'dark' : 'light'}; }
      body { display: grid; place-items: center; min-height: 100vh; margin: 0; }
    </style>
    <script>
      const answer = (text) => window.ReactNativeWebView.postMessage(text);
      const ask = () =>
        grecaptcha.render('captcha', {
          sitekey: ${JSON.stringify(siteKey)},
          theme: '${dark ? 'dark' : 'light'}',
          callback: answer,
          'expired-callback': () => answer('expired'),
          'error-callback': () => answer('error'),
        });
    </script>
    <script src="${SCRIPT}" async defer onerror="answer('error')"></script>
  </head>
  <body><div id="captcha"></div></body>
</html>`;

/** The reCAPTCHA v2 check, as a page of the web site that it is registered for. */
export function CaptchaPage({ siteKey, baseUrl, dark, onAnswer }: CaptchaPageProps) {
  // A changed source would begin the check anew.
  const [source] = useState(() => ({ html: pageOf(siteKey, dark), baseUrl }));
  return (
    <WebPage
      title="Captcha"
      source={source}
      onMessage={onAnswer}
      onFailed={() => onAnswer('error')}
    />
  );
}
