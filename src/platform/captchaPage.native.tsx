import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';

export interface CaptchaPageProps {
  siteKey: string;
  /** The web site that the site key belongs to. */
  baseUrl: string;
  dark: boolean;
  /** Hears the token, or "cancel", "error" or "expired". */
  onAnswer: (answer: string) => void;
}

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

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The reCAPTCHA v2 check, as a page of the web site that it is registered for. */
export function CaptchaPage({ siteKey, baseUrl, dark, onAnswer }: CaptchaPageProps) {
  return (
    <WebView
      source={{ html: pageOf(siteKey, dark), baseUrl }}
      startInLoadingState
      style={styles.page}
      onMessage={({ nativeEvent }) => {
        // Frames inside the page can post too.
        if (originOf(nativeEvent.url) === originOf(baseUrl)) onAnswer(nativeEvent.data);
      }}
      onError={() => onAnswer('error')}
      onRenderProcessGone={() => onAnswer('error')}
      onContentProcessDidTerminate={() => onAnswer('error')}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
