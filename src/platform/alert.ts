import { colorScheme } from './appState';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

const STYLE = `
.alert { --card: #fff; --text: #1a1c23; --muted: #5f6571; --line: #e5e6e9; --accent: #3b76f6; --danger: #d83a52;
  box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: calc(100vh - 48px); margin: auto;
  padding: 0; border: 0; border-radius: 20px; overflow: auto; background: var(--card); color: var(--text);
  font-family: Poppins-Regular, Poppins, system-ui, sans-serif; text-align: center;
  box-shadow: 0 24px 64px rgba(10, 16, 30, .28); animation: alert-in .16s ease-out; }
.alert[data-theme=dark] { --card: #273142; --text: #fff; --muted: #b3b8c2; --line: #3b4658; --accent: #7fa8ff; --danger: #ff7d8e; }
.alert::backdrop { background: rgba(10, 16, 30, .5); animation: alert-dim .16s ease-out; }
.alert h2 { margin: 24px 24px 0; font: 17px/24px Poppins-SemiBold, Poppins, system-ui, sans-serif; }
.alert p { margin: 8px 24px 0; font-size: 14px; line-height: 20px; color: var(--muted); white-space: pre-line; }
.alert div { display: flex; margin-top: 24px; border-top: 1px solid var(--line); }
.alert div[data-stacked=true] { flex-direction: column; }
.alert button { flex: 1; min-height: 48px; padding: 12px 16px; border: 0; background: none; color: var(--accent);
  font: 15px/22px Poppins-SemiBold, Poppins, system-ui, sans-serif; cursor: pointer; }
.alert button + button { border-left: 1px solid var(--line); }
.alert div[data-stacked=true] button + button { border-left: 0; border-top: 1px solid var(--line); }
.alert button[data-style=cancel] { color: var(--muted); }
.alert button[data-style=destructive] { color: var(--danger); }
.alert button:hover { background: color-mix(in srgb, var(--text) 5%, transparent); }
.alert button:focus-visible { outline: 2px solid var(--accent); outline-offset: -4px; border-radius: 12px; }
@keyframes alert-in { from { opacity: 0; transform: scale(.96); } }
@keyframes alert-dim { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) { .alert, .alert::backdrop { animation: none; } }`;

const WIDEST_PAIR = 24;

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') {
  const created = document.createElement(name);
  created.textContent = text;
  return created;
}

function addStyle() {
  if (document.getElementById('alert-style')) return;
  const style = element('style', STYLE);
  style.id = 'alert-style';
  document.head.append(style);
}

/** The system's alert. Each button closes it; without buttons it has one, "OK". */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []) {
  if (typeof document === 'undefined') return;
  addStyle();
  const shown = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  const dialog = element('dialog');
  dialog.className = 'alert';
  dialog.dataset.theme = colorScheme();
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || (message ?? ''));

  const close = (button?: AlertButton) => {
    dialog.close();
    dialog.remove();
    button?.onPress?.();
  };

  if (title) dialog.append(element('h2', title));
  if (message) dialog.append(element('p', message));
  const row = element('div');
  const letters = shown.reduce((sum, { text }) => sum + text.length, 0);
  row.dataset.stacked = String(shown.length > 2 || letters > WIDEST_PAIR);
  for (const button of shown) {
    const item = element('button', button.text);
    item.dataset.style = button.style ?? 'default';
    item.onclick = () => close(button);
    row.append(item);
  }
  dialog.append(row);

  dialog.oncancel = (event) => {
    event.preventDefault();
    close(shown.find(({ style }) => style === 'cancel') ?? (shown.length === 1 ? shown[0] : undefined));
  };
  document.body.append(dialog);
  dialog.showModal();
}
