/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ValueSubject } from '@/core/live/subject';
import type { Routes } from '@/core/navigation';
import * as analytics from '@/core/tracking/analytics';
import { showAlert } from '@/platform/screen/alert';
import BigInput from './BigInput';

type Header = Record<'headerLeft' | 'headerRight', (() => ReactNode) | undefined>;
type MockAsk = (event: { data: { action: { type: string } } }) => void;

const heard: unknown[] = [];
let mockParams: object;
const mockHeader = new ValueSubject<Header | undefined>(undefined);
jest.mock('@/platform/screen/alert');
jest.mock('@react-navigation/native', () => {
  let ask: MockAsk | undefined;
  const navigation = {
    setOptions: (header: Header) => mockHeader.next(header),
    goBack: () => (ask ? ask({ data: { action: { type: 'GO_BACK' } } }) : heard.push('back')),
    dispatch: () => heard.push('back'),
  };
  return {
    ...jest.requireActual('@react-navigation/native'),
    usePreventRemove: (isHeld: boolean, callback: MockAsk) => {
      ask = isHeld ? callback : undefined;
    },
    useTheme: () => ({ dark: false }),
    useNavigation: () => navigation,
    useRoute: () => ({ params: mockParams }),
  };
});

function Screen() {
  const [header, setHeader] = useState<Header>();
  useLayoutEffect(() => mockHeader.subscribe(setHeader), []);
  return (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      {header?.headerLeft?.()}
      {header?.headerRight?.()}
      <BigInput />
    </SafeAreaInsetsContext>
  );
}

function open(params: Omit<Routes['BigInput'], 'onInputChange'>) {
  heard.length = 0;
  mockParams = { ...params, onInputChange: (...result: unknown[]) => heard.push(result) };
  render(<Screen />);
}
const type = (text: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
const applyButton = () => screen.queryByRole('button', { name: 'Apply' });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a comment can be applied while its length is allowed', () => {
  const input = { key: 'comment', title: 'Comment:', min: 20, max: 100 };
  open({ input });
  expect(screen.getByText('Min: 20 symbols')).toBeTruthy();
  const allowed = [
    ' '.repeat(20),
    'a'.repeat(19),
    'a'.repeat(20),
    'a'.repeat(100),
    'a'.repeat(101),
  ].map((text) => {
    type(text);
    expect(screen.getByText(`${text.length} / 100`)).toBeTruthy();
    return applyButton() !== null;
  });
  expect(allowed).toEqual([false, false, true, true, false]);

  type('The writer is silent.');
  press('Apply');
  expect(heard).toEqual([[input, 'The writer is silent.'], 'back']);
});

test('going back asks before it throws a text away, and hands back nothing', () => {
  open({ input: { key: 'comment', title: 'Comment:' } });
  type('Lost');
  press('Go back');
  expect(heard).toEqual([]);
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons?.find(({ text }) => text === 'Leave')?.onPress?.();
  expect(heard).toEqual(['back']);

  type('');
  press('Go back');
  expect(heard).toEqual(['back', 'back']);
});

test.each([
  ['the order form', true, ['screen_view']],
  ['the draft wizard', false, ['screen_view', 'of_description']],
])('instructions of %s go to the description', (_name, newForm, events) => {
  const push = jest.spyOn(analytics, 'push').mockClear().mockResolvedValue();
  open({ input: { key: 'instructions', title: 'Instructions' }, orderCreateFlag: true, newForm });
  type('Five sources');
  press('Apply');
  expect(heard).toEqual([['description', 'Five sources'], 'back']);
  expect(push.mock.calls.map(([event]) => event)).toEqual(events);
});
