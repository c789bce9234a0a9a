import type { Browser, Page } from 'playwright-core';
import { editorPage } from '@/platform/web/editableHtmlPage';
import { launchBrowser } from '../../support/browser';

/** The page that phones show in a web view, in a browser that plays the phone's part. */
describe('the editor of formatted texts on phones', () => {
  let browser: Browser;
  let page: Page;
  const heard: string[] = [];

  const open = async (html: string) => {
    heard.length = 0;
    const colors = { text: '#000000', placeholder: '#888888' };
    await page.goto('about:blank');
    await page.setContent(editorPage({ html, placeholder: 'Write here', colors }, 'secret'));
    await page.evaluate('focusEditor()');
  };

  beforeAll(async () => {
    browser = await launchBrowser();
    page = await browser.newPage();
    await page.exposeFunction('hear', (text: string) => heard.push(text));
    await page.addInitScript('window.ReactNativeWebView = { postMessage: (text) => hear(text) }');
  });
  afterAll(() => browser?.close());

  test('writes on where the text ended and keeps its formatting', async () => {
    await open('<p>Use <b>five</b> books</p>');
    await page.keyboard.type('!');
    expect(heard.at(-1)).toBe('<p>Use <b>five</b> books!</p>');
    await page.keyboard.press('Control+A');
    await page.keyboard.press('Delete');
    expect(heard.at(-1)).toBe('');
  });

  test('takes over pasted text without its formatting', async () => {
    await open('');
    await page.evaluate(() => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text/plain', 'a < b');
      clipboardData.setData('text/html', '<b>a &lt; b</b>');
      const paste = new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true });
      document.querySelector('[contenteditable]')?.dispatchEvent(paste);
    });
    expect(heard.at(-1)).toBe('a &lt; b');
  });

  test('runs nothing that the text brings', async () => {
    await open(
      '</script><script>hear("ran")</script><script nonce="">hear("ran")</script>' +
        '<img src="data:," onerror="hear(\'ran\')"><a href="javascript:hear(\'ran\')">link</a>',
    );
    await page.getByText('link').evaluate((link: HTMLElement) => link.click());
    await page.keyboard.type('!');
    expect(heard).toHaveLength(1);
    expect(heard[0]).toContain('!');
  });
});
