import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import WebView from 'react-native-webview';
import { EditableHtml } from '@/platform/web/editableHtml';

/**
 * The event by which the phone reports that it has ended the web page while the app was in the
 * background.
 */
const ended = Platform.OS === 'ios' ? 'onContentProcessDidTerminate' : 'onRenderProcessGone';

test('a text that was begun stands in the editor again after a visit to another app', () => {
  const heard: string[] = [];
  const colors = { text: 'black', placeholder: 'grey' };
  render(
    <EditableHtml
      html=""
      placeholder="Text"
      colors={colors}
      onChange={(text) => heard.push(text)}
    />,
  );
  const page = () => screen.UNSAFE_getByType(WebView).props;
  const first = page().source;
  act(() => {
    page().onMessage({ nativeEvent: { data: 'Begun' } });
  });
  expect(page().source).toBe(first);
  act(() => {
    page()[ended]();
  });
  expect(page().source.html).toContain('editor.innerHTML = "Begun"');
  expect(heard).toEqual(['Begun']);
});
