import { randomUUID } from 'expo-crypto';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { type EditableHtmlProps, editorPage } from './editableHtmlPage';

/** Formatted text to write in. It takes the focus; what is pasted loses its formatting. */
export function EditableHtml({ onChange, ...text }: EditableHtmlProps) {
  const page = useRef<WebView>(null);
  // A changed source would load the page again and lose what was typed.
  const [source] = useState(() => ({ html: editorPage(text, randomUUID()) }));

  const focus = () => {
    // Android shows the keyboard only for a view that has the focus itself.
    page.current?.requestFocus();
    page.current?.injectJavaScript('window.focusEditor(); true;');
  };

  return (
    <WebView
      ref={page}
      source={source}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      onMessage={({ nativeEvent }) => onChange(nativeEvent.data)}
      onLoadEnd={focus}
      keyboardDisplayRequiresUserAction={false}
      hideKeyboardAccessoryView
      allowFileAccess={false}
      domStorageEnabled={false}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
