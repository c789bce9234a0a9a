import { serverOrigin } from '../settings/serverOrigin';
import type { SocialAccount } from './socialAccount';

export type Provider = 'google' | 'facebook' | 'apple';

/** What the provider's page posts back: an account, or why there is none. */
interface Answer extends Partial<SocialAccount> {
  provider: Provider;
  error?: string;
}

const CLOSED_CHECK_MS = 250;

/**
 * Opens the local server's page that stands in for a provider. Resolves to nothing when the user
 * cancels or closes it.
 */
export function askProvider(provider: Provider): Promise<SocialAccount | undefined> {
  const address = `${serverOrigin}/dev/provider/${provider}?origin=${encodeURIComponent(location.origin)}`;
  const page = window.open(address, `provider-${provider}`, 'popup,width=420,height=560');
  if (!page) return Promise.reject(new Error('The browser blocked the sign-in window.'));

  return new Promise((resolve, reject) => {
    const end = () => {
      window.removeEventListener('message', receive);
      clearInterval(closedCheck);
      page.close();
    };
    const receive = ({ origin, source, data }: MessageEvent<Answer>) => {
      if (origin !== serverOrigin || source !== page || data.provider !== provider) return;
      end();
      const { accessToken, firstName, lastName, error } = data;
      if (error) reject(new Error(error));
      else resolve(accessToken ? { accessToken, firstName, lastName } : undefined);
    };
    // Ends at the second check: a reply that was sent just before the page closed may still arrive.
    let wasClosed = false;
    const closedCheck = setInterval(() => {
      if (wasClosed) {
        end();
        resolve(undefined);
      }
      wasClosed = page.closed;
    }, CLOSED_CHECK_MS);
    window.addEventListener('message', receive);
  });
}
