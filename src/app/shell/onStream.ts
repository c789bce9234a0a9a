import { Ws } from '@/core/socket';

/** Follows the payloads of one or more streams; returns the way to stop. */
export function onStream<Payload>(
  streams: string | readonly string[],
  listener: (payload: Partial<Payload>) => void,
) {
  return Ws.message.subscribe(({ stream, payload }) => {
    if (streams.includes(stream)) listener(payload as Partial<Payload>);
  });
}
