/** What reaches a phone app from outside. In a browser any page of the same server can send it. */
interface Outside {
  link: string;
  /** The data of a push message that was tapped. */
  push: Record<string, string>;
}

const CHANNEL = 'phone';

/** Returns the way to stop listening. */
export function onOutside<Kind extends keyof Outside>(
  kind: Kind,
  listener: (value: Outside[Kind]) => void,
) {
  if (typeof window === 'undefined' || typeof BroadcastChannel === 'undefined') return () => {};
  const channel = new BroadcastChannel(CHANNEL);
  channel.onmessage = ({ data }: MessageEvent<Partial<Outside>>) => {
    const value = data[kind];
    if (value !== undefined) listener(value as Outside[Kind]);
  };
  return () => channel.close();
}
