import { isRefusal } from '@/core/http/apiError';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** Why the server does not let money be asked for; nothing when it has not said so. */
export function refusalReason(failure: unknown) {
  const message = isRefusal(failure) && failure.error_map?.message;
  return typeof message === 'string' ? message : undefined;
}

export const tellRefusal = (title: string, reason: string, onPress?: () => void) =>
  showAlert(title, reason, [{ text: translate('GOT_IT'), onPress }]);
