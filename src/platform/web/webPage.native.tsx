import { Platform, StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { originOf, type WebPageProps } from './webPageProps';

export type { WebPageProps } from './webPageProps';

/**
 * `incognito` would sign the user out of all pages on Android; `cacheEnabled` does nothing on iOS.
 */
const withoutTraces = Platform.OS === 'ios' ? { incognito: true } : { cacheEnabled: false };

/** A page of an outside service. */
export function WebPage({ title, source, isPrivate, ...events }: WebPageProps) {
  const { onStart, onLoaded, onMessage, onFailed } = events;
  const home = originOf('uri' in source ? source.uri : (source.baseUrl ?? ''));
  return (
    <WebView
      accessibilityLabel={title}
      source={source}
      {...(isPrivate && withoutTraces)}
      originWhitelist={inside}
      startInLoadingState
      // A bank's new window would load unseen.
      setSupportMultipleWindows={false}
      style={styles.page}
      onLoadStart={({ nativeEvent }) => onStart?.(nativeEvent.url)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // Only iOS asks about embedded frames, and only there the field is set.
        if (isTopFrame !== false) onStart?.(url);
        return true;
      }}
      onLoad={onLoaded}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === home) onMessage?.(nativeEvent.data);
      }}
      // Left alone, the web view would write the address to the log and show it.
      onError={(event) => {
        event.preventDefault();
        onFailed();
      }}
      onRenderProcessGone={onFailed}
      onContentProcessDidTerminate={onFailed}
    />
  );
}

/** `about:*` is needed on iOS: without it, the frames in the pages of banks stay empty. */
const inside = ['http://*', 'https://*', 'about:*'];

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
