import { serverOrigin } from '../settings/serverOrigin';

/** What reaches a phone app from outside. In a browser any page of the same server can send it. */
interface Outside {
  link: string;
  /** The data of a push message that was tapped. */
  push: Record<string, string>;
}

const CHANNEL = 'phone';

/** Returns a function that stops listening. */
export function onOutside<Kind extends keyof Outside>(
  kind: Kind,
  listener: (value: Outside[Kind]) => void,
) {
  if (typeof window === 'undefined' || typeof BroadcastChannel === 'undefined') return () => {};
  const take = ({ data }: MessageEvent<Partial<Outside> | null>) => {
    // Other pages may send plain strings, and each string has a method named `link`.
    const value = typeof data === 'object' ? data?.[kind] : undefined;
    if (value !== undefined) listener(value);
  };
  const channel = new BroadcastChannel(CHANNEL);
  channel.onmessage = take;
  // A window that the app has opened may come from another port.
  const takeFromWindow = (event: MessageEvent<Partial<Outside> | null>) => {
    if (event.origin === serverOrigin) take(event);
  };
  window.addEventListener('message', takeFromWindow);
  return () => {
    channel.close();
    window.removeEventListener('message', takeFromWindow);
  };
}
