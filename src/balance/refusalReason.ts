import { isRefusal } from '@/core/http/apiError';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** The server's reason for refusing a refund or a withdrawal; nothing if it gave none. */
export function refusalReason(failure: unknown) {
  const message = isRefusal(failure) && failure.error_map?.message;
  return typeof message === 'string' ? message : undefined;
}

export const tellRefusal = (title: string, reason: string, onPress?: () => void) =>
  showAlert(title, reason, [{ text: translate('GOT_IT'), onPress }]);
