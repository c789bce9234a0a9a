import { useFrames } from '@/core/live/useFrames';

/** Hears that the customer has hired a writer for an order, also on another phone. */
export const useStartedContract = (
  order: number | undefined,
  writer: number,
  started: () => void,
) =>
  useFrames('order', ({ object }) => {
    if (!object || object.id !== order || object.status !== 'IN_PROGRESS') return;
    if (object.executor?.id === writer) started();
  });
