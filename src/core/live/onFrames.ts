import type { StreamName, StreamPayloads } from '../records/frames';
import { Ws } from './socket';

/** Hears the payloads of one or more streams. Returns the way to stop. */
export function onFrames<Name extends StreamName>(
  streams: Name | readonly Name[],
  listener: (payload: StreamPayloads[Name]) => void,
) {
  const names: readonly string[] = [streams].flat();
  return Ws.message.subscribe(({ stream, payload }) => {
    if (names.includes(stream)) listener(payload as StreamPayloads[Name]);
  });
}
