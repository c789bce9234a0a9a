import { useEffect, useRef, useState } from 'react';
import { type EditableHtmlProps, editorCss } from './editableHtmlPage';

const isEmpty = (editor: HTMLElement) =>
  /^\n?$/.test(editor.innerText) && !editor.querySelector('img');

/** Formatted text to write in. It takes the focus; what is pasted loses its formatting. */
export function EditableHtml({ html, placeholder, colors, onChange }: EditableHtmlProps) {
  const box = useRef<HTMLDivElement>(null);
  // Drawn once: the browser changes the text from there on.
  const [start] = useState({ __html: html });

  useEffect(() => {
    const editor = box.current;
    if (!editor) return;
    editor.focus();
    getSelection()?.selectAllChildren(editor);
    getSelection()?.collapseToEnd();
  }, []);

  return (
    <>
      <style>{editorCss(colors)}</style>
      <div
        ref={box}
        className="editor"
        contentEditable
        role="textbox"
        aria-multiline
        aria-label={placeholder}
        data-placeholder={placeholder}
        dangerouslySetInnerHTML={start}
        onInput={({ currentTarget: editor }) => {
          if (isEmpty(editor)) editor.replaceChildren();
          onChange(editor.innerHTML);
        }}
        onPaste={(event) => {
          event.preventDefault();
          document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
        }}
        onDrop={(event) => event.preventDefault()}
        style={{ flex: 1, overflow: 'auto', contain: 'content' }}
      />
    </>
  );
}
