import { useValue } from '@/core/live/useValue';
import { isSought } from '@/core/saving/once';
import { Modal } from '@/platform/screen/topLayer';
import { openQuestions } from './confirm';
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
  // On Android the window that opens later takes the presses. A question that the work under way
  // puts could not be answered below this one.
  const isVisible = useValue(openQuestions) === 0 && shown;
  return (
    <Modal transparent statusBarTranslucent visible={isVisible} onRequestClose={() => undefined}>
      {isVisible && (!quiet || isSearching) && <LoadingScrim />}
    </Modal>
  );
}
