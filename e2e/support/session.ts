import type { BrowserContext } from 'playwright-core';
import type { NightMode } from '@/core/records/user';
import type { Backend } from '../../backend';

const CLIENT_ID = 'journey-client'.padEnd(40, '0');

export type Person = keyof Backend['accounts'];

/** Instructions for new users would cover what a journey does next. */
export const instructionsRead = {
  publicInstruction: 'true',
  privateInstruction: 'true',
  notifInstruction: 'true',
  chat_banner_viewed: 'true',
};

/** What a sign-in and the first look around leave in the phone's store. */
export async function storedSession(
  backend: Backend,
  context: BrowserContext,
  person: Person,
  night_mode: NightMode,
) {
  const { email, password, id } = backend.accounts[person];
  const reply = await context.request.post(`${backend.origin}/api/auth/signin/`, {
    data: { email, password, client_id: CLIENT_ID, device_token: null, remember_me: true },
  });
  const { access_token = '', refresh_token = '' } = (await reply.json()) as Record<string, string>;
  const user = backend.state.accounts.find((account) => account.user.id === id)?.user;
  // The app takes its theme from the user.
  if (user) user.night_mode = night_mode;
  return {
    access_token,
    refresh_token,
    user: JSON.stringify(user),
    ...instructionsRead,
  };
}
