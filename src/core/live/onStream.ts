import { Ws } from './socket';

/** Follows the payloads of one or more streams; returns the way to stop. */
export function onStream<Payload>(
  streams: string | readonly string[],
  listener: (payload: Payload) => void,
) {
  const names = [streams].flat();
  return Ws.message.subscribe(({ stream, payload }) => {
    if (names.includes(stream)) listener(payload as Payload);
  });
}
