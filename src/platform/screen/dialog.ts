import { colorScheme } from '../device/appState';
import { acceptPress } from '../touch/pressGuard';
import type { AlertButton } from './alertButton';

const STYLE = `
.dialog { --card: #fff; --text: #42445a; --muted: #747477; --line: #dedee3; --accent: #4763d1; --danger: #b51b1b;
  box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: calc(100vh - 48px); margin: auto;
  padding: 0; border: 0; border-radius: 20px; overflow: auto; background: var(--card); color: var(--text);
  font-family: Poppins-Regular, Poppins, system-ui, sans-serif; text-align: center; overflow-wrap: anywhere;
  box-shadow: 0 24px 64px rgba(10, 12, 20, .28); animation: dialog-in .16s ease-out; }
.dialog[data-theme=dark] { --card: #22242b; --text: #f0f0f2; --muted: #a6a8ad; --line: #3b3e47; --accent: #8fa0f8; --danger: #ff7070; }
.dialog::backdrop { background: rgba(10, 12, 20, .55); animation: dialog-dim .16s ease-out; }
.dialog h2 { margin: 24px 24px 0; font: 17px/24px Poppins-SemiBold, Poppins, system-ui, sans-serif; }
.dialog p { margin: 8px 24px 0; font-size: 14px; line-height: 20px; color: var(--muted); white-space: pre-line; }
.dialog input { box-sizing: border-box; width: calc(100% - 48px); height: 48px; margin: 16px 24px 0; padding: 0 12px;
  border: 1px solid var(--line); border-radius: 12px; background: none; color: inherit; color-scheme: light; font: inherit; }
.dialog[data-theme=dark] input { color-scheme: dark; }
.dialog div { display: flex; margin-top: 24px; border-top: 1px solid var(--line); }
.dialog div[data-stacked=true] { flex-direction: column; }
.dialog button { flex: 1; min-height: 48px; padding: 12px 16px; border: 0; background: none; color: var(--accent);
  font: 15px/22px Poppins-SemiBold, Poppins, system-ui, sans-serif; cursor: pointer; }
.dialog button + button { border-left: 1px solid var(--line); }
.dialog div[data-stacked=true] button + button { border-left: 0; border-top: 1px solid var(--line); }
.dialog button[data-style=cancel] { color: var(--muted); }
.dialog button[data-style=destructive] { color: var(--danger); }
.dialog button:hover { background: color-mix(in srgb, var(--text) 5%, transparent); }
.dialog button:focus-visible { outline: 2px solid var(--accent); outline-offset: -5px; border-radius: 18px; }
@keyframes dialog-in { from { opacity: 0; transform: scale(.96); } }
@keyframes dialog-dim { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) { .dialog, .dialog::backdrop { animation: none; } }`;

// Two buttons with more letters than this do not fit beside each other.
const ROW_LETTERS = 24;

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') {
  const created = document.createElement(name);
  created.textContent = text;
  return created;
}

function addStyle() {
  if (document.getElementById('dialog-style')) return;
  const style = element('style', STYLE);
  style.id = 'dialog-style';
  document.head.append(style);
}

function fitsOneRow(buttons: AlertButton[]) {
  return buttons.length < 3 && buttons.map(({ text }) => text).join('').length <= ROW_LETTERS;
}

/**
 * The browser's stand-in for the system's alert. Each button and the returned function close it.
 */
export function openDialog(
  title: string,
  message: string,
  buttons: AlertButton[],
  field?: HTMLInputElement,
) {
  addStyle();
  const dialog = element('dialog');
  dialog.className = 'dialog';
  dialog.dataset.theme = colorScheme();
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message);
  if (title) dialog.setAttribute('aria-description', message);
  if (title) dialog.append(element('h2', title));
  if (message) dialog.append(element('p', message));
  if (field) dialog.append(field);

  const close = (button?: AlertButton) => {
    if (!dialog.isConnected) return;
    dialog.close();
    dialog.remove();
    button?.onPress?.();
  };
  const row = element('div');
  row.dataset.stacked = String(!fitsOneRow(buttons));
  for (const button of buttons) {
    const item = element('button', button.text);
    item.dataset.style = button.style ?? 'default';
    item.onclick = (event) => {
      const { timeStamp } = event;
      if (acceptPress(button.text, { timeStamp, nativeEvent: event })) close(button);
    };
    row.append(item);
  }
  dialog.append(row);
  dialog.oncancel = (event) => {
    event.preventDefault();
    close(buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel'));
  };

  document.body.append(dialog);
  dialog.showModal();
  return () => close();
}
