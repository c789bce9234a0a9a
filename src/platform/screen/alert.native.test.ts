import { Alert, type AlertButton, AppState, type AppStateStatus, Platform } from 'react-native';
import { showAlert } from './alert.native';

/** Android's side: one dialog at a time, and none while the app is paused. */
let state: AppStateStatus = 'active';
let dialog: { title: string; buttons: AlertButton[]; onDismiss?: () => void } | undefined;
const listeners = new Set<(state: AppStateStatus) => void>();

beforeAll(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(AppState, 'currentState', 'get').mockImplementation(() => state);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  jest.spyOn(Alert, 'alert').mockImplementation((title, _text, buttons = [], options) => {
    if (state !== 'active') return;
    const former = dialog;
    dialog = { title, buttons, onDismiss: options?.onDismiss };
    former?.onDismiss?.();
  });
});

function press() {
  const [button] = dialog?.buttons ?? [];
  dialog = undefined;
  button?.onPress?.();
}

test('a question that another alert has taken away on Android comes back', () => {
  const answered = jest.fn();
  showAlert('Delete?', '', [{ text: 'Yes', onPress: answered }]);
  showAlert('Congratulations!');
  expect(dialog?.title).toBe('Congratulations!');
  press();
  expect(dialog?.title).toBe('Delete?');
  press();
  expect(answered).toHaveBeenCalledTimes(1);
  expect(dialog).toBeUndefined();
});

test('an alert that comes while the app is in the background waits for its return', () => {
  state = 'background';
  showAlert('Paid');
  state = 'active';
  for (const listener of listeners) listener(state);
  expect(dialog?.title).toBe('Paid');
  expect(listeners.size).toBe(0);
});
