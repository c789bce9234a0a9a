import { z } from 'zod';
import type { SocialProvider } from '@/core/records/session';
import { refuse } from '../server/refusal';

/** What a stand-in provider tells about its user. */
const identity = z.object({
  email: z.email(),
  first_name: z.string().optional(),
  last_name: z.string().optional(),
});
export type Identity = z.infer<typeof identity>;

/** Stands in for a social provider's token, and contains the data of the user. */
export function providerToken(provider: SocialProvider, person: Identity): string {
  return `${provider}.${Buffer.from(JSON.stringify(person)).toString('base64url')}`;
}

export function readProviderToken(provider: SocialProvider, token: string): Identity {
  const [name, content = ''] = token.split('.');
  try {
    const person = JSON.parse(Buffer.from(content, 'base64url').toString()) as unknown;
    if (name === provider) return identity.parse(person);
  } catch {
    // Refused below.
  }
  refuse('invalid_social_token', 'The provider did not confirm this account. Please try again.');
}
