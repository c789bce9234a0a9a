/** @jest-environment jsdom */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Auth } from '@/core/auth';
import { navigate, resetRoute } from '@/core/navigation';
import type { User } from '@/core/records/user';
import { SocialPasswordForm } from './SocialPasswordForm';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/core/navigation');

const user: User = { id: 1, role: 'customer', email: 'nina@example.com', state: 'active' };
const exchange = jest.spyOn(Auth, 'socAuth');
const getUser = jest.spyOn(Auth, 'getUser').mockResolvedValue(user);

function open() {
  const socialData = { access_token: 'provider', remember_me: true, userInfo: { user } };
  render(<SocialPasswordForm provider="google-oauth2" socialData={socialData} />);
}

function submit(password: string, repeated = password) {
  const type = (name: string, value: string) =>
    fireEvent.change(screen.getByLabelText(name), { target: { value } });
  type('New password', password);
  type('Re-type new password', repeated);
  fireEvent.click(screen.getByRole('button', { name: 'Create my account' }));
}

beforeEach(() => jest.clearAllMocks());

it('sends nothing before both passwords are right and the same', () => {
  open();
  submit('a b c d');
  submit('abcdef', 'abcdeg');
  expect(screen.getByText('Passwords not match')).toBeTruthy();
  expect(exchange).not.toHaveBeenCalled();
});

it('enters with the account that the server gives', async () => {
  const tokens = { access_token: 'a', refresh_token: 'r', is_new: true };
  exchange.mockResolvedValueOnce({ ...tokens, token: '' });
  open();
  submit('abcdef');
  await waitFor(() => expect(resetRoute).toHaveBeenCalledWith('App', 'Orders'));
  expect(exchange.mock.lastCall).toEqual([
    expect.objectContaining({ access_token: 'provider', email: user.email, password: 'abcdef' }),
    'google-oauth2',
  ]);
});

it('asks for the second factor in place of reading whoever was signed in before', async () => {
  exchange.mockResolvedValueOnce({ token: 'challenge', is_sms_otp_allow: true });
  open();
  submit('abcdef');
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith('ConfirmLoginTwoFactor', {
      type: 'login',
      token: 'challenge',
      is_sms_otp_allow: true,
    }),
  );
  expect(getUser).not.toHaveBeenCalled();
});
