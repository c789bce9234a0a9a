/** @jest-environment jsdom */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Auth } from '@/core/auth';
import { flashes } from '@/core/failures/flash';
import { uploadAvatar } from '@/core/files/uploadAvatar';
import { ApiError } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import { ActionSheetHost } from '@/ui/sheet/ActionSheetHost';
import { Avatar } from './Avatar';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('@/core/files/uploadAvatar');
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

const asked: string[] = [];
// jsdom loads no pictures.
globalThis.Image = class {
  onload?: () => void;
  onerror?: () => void;
  set src(address: string) {
    asked.push(address);
    queueMicrotask(() => (address.includes('lost') ? this.onerror?.() : this.onload?.()));
  }
} as unknown as typeof Image;

/** The picture on top: a former one stays beneath it until it has loaded. */
const shown = () =>
  [...document.querySelectorAll('img')].at(-1)?.getAttribute('src') ?? document.body.textContent;
const settled = () => act(async () => {});

beforeEach(() => void asked.splice(0));

test.each([
  ['nothing', undefined, 0],
  ['a vector picture', 'a/face.svg', 0],
  ['a picture that does not load', 'a/lost.png', 1],
])('%s leaves the initials', async (_, source, requests) => {
  render(<Avatar size={50} name="Ann Lee" source={source} />);
  await settled();
  expect(shown()).toBe('AL');
  expect(asked).toHaveLength(requests);
});

test('a picture is asked for once, whatever folder names it', async () => {
  render(
    <>
      <Avatar size={50} source="a/one.png" />
      <Avatar size={24} source="a/one.png" />
    </>,
  );
  await settled();
  render(<Avatar size={24} source="b/one.png" />);
  await settled();
  expect(document.querySelectorAll('img')).toHaveLength(3);
  expect(asked).toHaveLength(1);
});

test('a picture that lies on the phone shows everywhere at once', async () => {
  render(
    <>
      <Avatar size={50} source="file:///own.png" />
      <Avatar size={24} source="file:///own.png" />
    </>,
  );
  await settled();
  expect(document.querySelectorAll('img')).toHaveLength(2);
});

test('with updateSrc, another user without a picture never keeps the former face', async () => {
  const { rerender } = render(<Avatar size={28} updateSrc name="Ann" source="a/ann.png" />);
  await settled();
  expect(shown()).toContain('ann.png');
  rerender(<Avatar size={28} updateSrc name="Bo" source="" />);
  expect(shown()).toBe('BO');
});

/** Picks a new photo, whose upload the server can refuse later. */
async function pickPhoto() {
  const photo = { path: 'blob:new', mime: 'image/png' };
  let fail = () => {};
  jest.spyOn(Profile, 'getOwnProfile').mockResolvedValue({ avatar: 'a/own.png' } as PublicProfile);
  jest
    .mocked(uploadAvatar)
    .mockReturnValue(
      new Promise(
        (_, reject) => (fail = () => reject(new ApiError('refused', { message: 'It is too big' }))),
      ),
    );
  const told: (string | undefined)[] = [];
  appEvents.on('profile:avatar', (picture) => told.push(picture?.path));

  render(
    <>
      <ActionSheetHost />
      <Avatar size={94} editable source="a/own.png" pickPhoto={async () => photo} />
    </>,
  );
  await settled();
  const former = shown();
  fireEvent.click(screen.getByRole('button', { name: 'Change photo' }));
  fireEvent.click(screen.getByRole('menuitem', { name: 'Change photo' }));
  await settled();
  expect(shown()).toBe('blob:new');
  expect(told).toEqual(['blob:new']);
  return { former, told, fail: () => act(async () => fail()) };
}

test('a new photo shows at once; when its upload fails the former picture comes back', async () => {
  const messages: string[] = [];
  flashes.subscribe(({ text }) => messages.push(text));
  const { former, told, fail } = await pickPhoto();
  await fail();
  expect(shown()).toBe(former);
  expect(told[1]).toBe(former);
  await waitFor(() => expect(messages).toEqual(['It is too big']), { timeout: 3000 });
});

test('a failed upload does not give its picture to the next user', async () => {
  const { told, fail } = await pickPhoto();
  Auth.setCurrentUserValue(null);
  await fail();
  expect(told).toHaveLength(1);
});
