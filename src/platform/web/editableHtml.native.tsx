import { randomUUID } from 'expo-crypto';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { type EditableHtmlProps, editorPage } from './editableHtmlPage';

/** Formatted text to write in. It takes the focus; what is pasted loses its formatting. */
export function EditableHtml({ html, onChange, ...look }: EditableHtmlProps) {
  const view = useRef<WebView>(null);
  const written = useRef(html);
  const pageOf = (text: string) => {
    const secret = randomUUID();
    return { secret, source: { html: editorPage({ html: text, ...look }, secret) } };
  };
  // A changed source would load the page again and lose what was typed.
  const [page, setPage] = useState(() => pageOf(html));

  const change = (text: string) => {
    written.current = text;
    onChange(text);
  };

  /** Loads the page again with the current text, after the phone has ended it in the background. */
  const restore = () => setPage(pageOf(written.current));

  const focus = () => {
    // Android shows the keyboard only for a view that has the focus itself.
    view.current?.requestFocus();
    view.current?.injectJavaScript('window.focusEditor(); true;');
  };

  return (
    <WebView
      key={page.secret}
      ref={view}
      source={page.source}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      onMessage={({ nativeEvent }) => change(nativeEvent.data)}
      onLoadEnd={focus}
      onRenderProcessGone={restore}
      onContentProcessDidTerminate={restore}
      keyboardDisplayRequiresUserAction={false}
      hideKeyboardAccessoryView
      allowFileAccess={false}
      domStorageEnabled={false}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
