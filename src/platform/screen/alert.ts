import type { AlertButton } from './alertButton';
import { openDialog } from './dialog';

/** The system's alert. Each button closes it; without buttons it has one, "OK". */
export function showAlert(title: string, message = '', buttons: AlertButton[] = []) {
  if (typeof document === 'undefined') return;
  openDialog(title, message, buttons.length > 0 ? buttons : [{ text: 'OK' }]);
}
