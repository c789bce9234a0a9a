import { session } from '@/core/auth/session';
import { canBeCancelled } from '@/core/files/FileUpload';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import { withTimeout } from '@/core/later';
import { unsavedQueues } from '@/core/saving/saveQueue';
import { Storage } from '@/core/storage';
import { translate } from '@/core/texts';
import { userConfirms } from '@/ui/confirm';

const PATIENCE_MS = 10_000;

/**
 * Signing out drops changes that the server does not have yet. So they are saved first, and if that
 * fails, the user is asked. Resolves with whether to sign out.
 */
export async function saveBeforeLogout() {
  // Nothing can be saved for somebody who has to sign in again.
  if (!session.isInterrupted) {
    await withTimeout(PATIENCE_MS, Promise.all([...unsavedQueues].map((queue) => queue.save())));
  }
  // A file without a status waits until the user has chosen its type.
  const hasFiles = FileUploaderService.queue.value.some(
    ({ isLost, state }) => isLost || !state.status || canBeCancelled(state),
  );
  if (unsavedQueues.size === 0 && !hasFiles && !(await Storage.hasUnsent())) return true;
  return userConfirms({
    title: 'Not everything is saved yet',
    text: 'What you wrote or changed last has not reached our server. If you log out now, it is lost.',
    yes: translate('SIDEBAR.LOGOUT'),
    destructive: true,
  });
}
