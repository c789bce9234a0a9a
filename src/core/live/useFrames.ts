import type { StreamName, StreamPayloads } from '../records/frames';
import { onFrames } from './onFrames';
import { useSubscription } from './useSubscription';

/** Calls the listener with the payloads of these streams while the component is mounted. */
export const useFrames = <Name extends StreamName>(
  streams: Name | readonly Name[],
  listener: (payload: StreamPayloads[Name]) => void,
) => useSubscription<StreamPayloads[Name]>((take) => onFrames(streams, take), listener);
