import { useFrames } from '@/core/live/useFrames';

/** Calls `started` when the customer has hired the writer for the order, also on another phone. */
export const useStartedContract = (
  order: number | undefined,
  writer: number,
  started: () => void,
) =>
  useFrames('order', ({ object }) => {
    if (!object || object.id !== order || object.status !== 'IN_PROGRESS') return;
    if (object.executor?.id === writer) started();
  });
