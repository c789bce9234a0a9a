import type { StreamName, StreamPayloads } from '../records/frames';
import { onStream } from './onStream';
import { useLive } from './useLive';

/** Follows the payloads of one or more streams while the screen is there. */
export const useFrames = <Name extends StreamName>(
  streams: Name | readonly Name[],
  listener: (payload: StreamPayloads[Name]) => void,
) => useLive<StreamPayloads[Name]>((take) => onStream(streams, take), listener);
