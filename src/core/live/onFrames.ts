import type { StreamName, StreamPayloads } from '../records/frames';
import { Ws } from './socket';

/** Calls the listener with the payloads of these streams. Returns a function that removes it. */
export function onFrames<Name extends StreamName>(
  streams: Name | readonly Name[],
  listener: (payload: StreamPayloads[Name]) => void,
) {
  const names: readonly string[] = [streams].flat();
  return Ws.message.subscribe(({ stream, payload }) => {
    if (names.includes(stream)) listener(payload as StreamPayloads[Name]);
  });
}
