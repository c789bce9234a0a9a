import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';

const DAY_MS = 24 * 3_600_000;
const start = new Date(Date.now() + 3 * DAY_MS);
const picked = new Date(Date.now() + 4 * DAY_MS);

const changeDeadline = jest.fn();
const closePicker = jest.fn();

async function openPicker() {
  process.env.EXPO_PUBLIC_API_URL = 'http://127.0.0.1:9/api';
  const { DeadlinePicker } = await import('@/orderForm/deadline/DeadlinePicker');
  const given = { changeDeadline, closePicker, initialDate: start };
  return render(
    <NavigationContainer>
      <DeadlinePicker {...given} pickerMode="date" />
    </NavigationContainer>,
  );
}

const wait = (ms: number) => act(() => new Promise((done) => setTimeout(done, ms).ref()));
const onAndroid = Platform.OS === 'android' ? test.each : test.skip.each;
const onIPhone = Platform.OS === 'ios' ? test.each : test.skip.each;

beforeEach(() => jest.clearAllMocks());

onAndroid([
  [{ action: 'dismissedAction' }, []],
  [{ action: 'dateSetAction', timestamp: +picked, utcOffset: 0 }, [[picked.toISOString()]]],
])('the dialog opens once and goes after %j', async (answer, changes) => {
  const open = jest.fn().mockResolvedValue(answer);
  NativeModules.RNCDatePicker.open = open;
  const { rerender } = await openPicker();
  await wait(100);
  expect(closePicker).toHaveBeenCalledTimes(1);
  rerender(<></>);
  expect(open).toHaveBeenCalledTimes(1);
  expect(changeDeadline.mock.calls).toEqual(changes);
});

onIPhone([
  ['Cancel', []],
  ['Set', [[picked.toISOString()]]],
])('what was turned to is taken by "Set" only: %s', async (button, changes) => {
  await openPicker();
  const calendar = screen.UNSAFE_getByProps({ displayIOS: 'inline' });
  fireEvent(calendar, 'change', { nativeEvent: { timestamp: +picked } });
  expect(changeDeadline).not.toHaveBeenCalled();
  // A tap right after the one before would count as the same.
  await wait(400);
  fireEvent.press(screen.getByText(button), { nativeEvent: {} });
  expect(closePicker).toHaveBeenCalledTimes(1);
  expect(changeDeadline.mock.calls).toEqual(changes);
});
