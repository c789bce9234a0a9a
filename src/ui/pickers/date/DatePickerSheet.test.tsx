/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Profile } from '@/core/profile';
import type { AccountInfo } from '@/core/records/account';
import { DatePickerSheet } from './DatePickerSheet';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));

const heard: unknown[] = [];
const tonight = new Date(2026, 4, 5, 22, 57, 31);

function open(props: Partial<ComponentProps<typeof DatePickerSheet>> = {}) {
  heard.length = 0;
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <DatePickerSheet
        dateValue={tonight}
        changeValue={(...dates) => heard.push(dates)}
        closeModal={() => heard.push('closed')}
        {...props}
      />
    </SafeAreaInsetsContext>,
  );
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const wheels = () =>
  screen.getAllByRole('slider').map((wheel) => wheel.getAttribute('aria-valuetext'));

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 5, 12) }));
afterEach(() => {
  jest.useRealTimers();
  Profile.setCurrentAccount(null);
});

test('applied without a turn, it hands back the date it was given, then closes', () => {
  open();
  press('Apply');
  expect(heard).toEqual([[tonight, tonight], 'closed']);
});

test.each(['Close', 'Dismiss'])('"%s" hands back nothing', (name) => {
  open();
  press(name);
  expect(heard).toEqual(['closed']);
});

test.each([
  ['24', ['22', '55']],
  ['12', ['10', '55', 'PM']],
  [undefined, ['10', '55', 'PM']],
])('an account with the time format %s sees its clock', (time_format, clock) => {
  Profile.setCurrentAccount(time_format ? ({ time_format } as AccountInfo) : null);
  open({ mode: 'time' });
  expect(wheels()).toEqual(clock);
});

test('a time is handed back in steps of five minutes', () => {
  open({ mode: 'time' });
  fireEvent.click(screen.getByText('11'));
  press('Apply');
  const eleven = new Date(2026, 4, 5, 23, 55);
  expect(heard).toEqual([[eleven, eleven], 'closed']);
});

test('two wheels that roll at the same time both count', () => {
  open({ mode: 'time', dateValue: new Date(2026, 4, 6, 9, 30) });
  act(() => {
    fireEvent.click(screen.getByText('11'));
    fireEvent.click(screen.getByText('50'));
  });
  expect(wheels()).toEqual(['11', '50', 'AM']);
});

test('a filter takes nothing later than now', () => {
  const lastEvening = new Date(2026, 4, 4, 20);
  open({ mode: 'date', filterType: true, dateValue: lastEvening, maxDate: new Date(2027, 0) });
  fireEvent.click(screen.getByText('5'));
  press('Apply');
  expect(heard).toEqual([[new Date(), new Date()], 'closed']);
});
