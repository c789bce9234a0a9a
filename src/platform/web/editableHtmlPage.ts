export interface EditableHtmlProps {
  /**
   * The text to start from. It is inserted unchanged, so scripts have to be removed from it before.
   */
  html: string;
  placeholder: string;
  colors: { text: string; placeholder: string };
  /** Called with the whole text after each change; with an empty text when nothing is left. */
  onChange: (html: string) => void;
}

const BOLD = ':is(b, strong, th, h1, h2, h3, h4, h5, h6)';

/** Colors that the text brought along could be unreadable on the theme's background. */
export const editorCss = ({ text, placeholder }: EditableHtmlProps['colors']) => `
  .editor {
    box-sizing: border-box;
    padding: 12px;
    color: ${text};
    caret-color: ${text};
    font: 16px/1.5 Poppins-Regular, sans-serif;
    font-synthesis-weight: none;
    outline: none;
    overflow-wrap: anywhere;
  }
  .editor * { max-width: 100%; color: inherit !important; background: none !important; }
  .editor ${BOLD} { font-family: Poppins-SemiBold, sans-serif; }
  .editor :is(h1, h2, h3, h4, h5, h6, p, ul, ol, blockquote, pre) { margin: 0 0 8px; }
  .editor :is(ul, ol, blockquote) { padding-left: 20px; }
  .editor h1 { font-size: 20px; }
  .editor h2 { font-size: 18px; }
  .editor :is(h3, h4, h5, h6) { font-size: 16px; }
  .editor:empty::before { content: attr(data-placeholder); color: ${placeholder}; }
`;

const asScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/** The editor as a page of its own. `secret` lets its one script run and no other. */
export const editorPage = (
  { html, placeholder, colors }: Omit<EditableHtmlProps, 'onChange'>,
  secret: string,
) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1" />
    <meta
      http-equiv="Content-Security-Policy"
      content="default-src 'none'; img-src https: data:; style-src 'unsafe-inline'; script-src 'nonce-${secret}'"
    />
    <style>
      ${editorCss(colors)}
      body { margin: 0; }
      .editor { min-height: 100vh; }
    </style>
  </head>
  <body>
    <div class="editor" contenteditable="true" role="textbox" aria-multiline="true"></div>
    <script nonce="${secret}">
      const editor = document.querySelector('.editor');
      editor.dataset.placeholder = ${asScript(placeholder)};
      editor.ariaLabel = ${asScript(placeholder)};
      editor.innerHTML = ${asScript(html)};
      const isEmpty = () => /^\\n?$/.test(editor.innerText) && !editor.querySelector('img');
      editor.addEventListener('input', () => {
        if (isEmpty()) editor.replaceChildren();
        window.ReactNativeWebView.postMessage(editor.innerHTML);
      });
      editor.addEventListener('paste', (event) => {
        event.preventDefault();
        document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
      });
      editor.addEventListener('drop', (event) => event.preventDefault());
      window.focusEditor = () => {
        editor.focus();
        getSelection().selectAllChildren(editor);
        getSelection().collapseToEnd();
      };
    </script>
  </body>
</html>`;
