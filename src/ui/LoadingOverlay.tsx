import { useValue } from '@/core/live/useValue';
import { isSought } from '@/core/saving/once';
import { Modal } from '@/platform/screen/topLayer';
import { LoadingScrim } from './LoadingScrim';

interface LoadingOverlayProps {
  shown: boolean;
  /**
   * Blocks presses without a spinner, for when a button shows one already. A lost answer is waited for
   * so long that it is explained all the same.
   */
  quiet?: boolean;
}

/**
 * Covers the whole screen while something runs that must not be disturbed. The animation has a file
 * of its own, so that its library is not run before it is needed.
 */
export function LoadingOverlay({ shown, quiet = false }: LoadingOverlayProps) {
  const isSearching = useValue(isSought);
  return (
    <Modal transparent statusBarTranslucent visible={shown} onRequestClose={() => undefined}>
      {shown && (!quiet || isSearching) && <LoadingScrim />}
    </Modal>
  );
}
