import { useValue } from '@/core/live/useValue';
import { isCheckingLostReply } from '@/core/saving/sendOnceBlocking';
import { Modal } from '@/platform/screen/topLayer';
import { openQuestions } from './confirm';
import { LoadingScrim } from './LoadingScrim';

interface LoadingOverlayProps {
  shown: boolean;
  /**
   * Blocks presses without a spinner, for when a button shows one already. After a lost reply the
   * spinner still appears, and a text says why it takes long.
   */
  quiet?: boolean;
}

/**
 * Covers the whole screen while something runs that must not be disturbed. The animation has a file
 * of its own, so that its library is not run before it is needed.
 */
export function LoadingOverlay({ shown, quiet = false }: LoadingOverlayProps) {
  const isSearching = useValue(isCheckingLostReply);
  // On Android, the window that was opened last takes all presses. This one is hidden while a
  // question is open, which could not be answered below it.
  const isVisible = useValue(openQuestions) === 0 && shown;
  return (
    <Modal transparent statusBarTranslucent visible={isVisible} onRequestClose={() => undefined}>
      {isVisible && (!quiet || isSearching) && <LoadingScrim />}
    </Modal>
  );
}
