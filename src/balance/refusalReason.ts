import { asApiError } from '@/core/http/apiError';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** Why the server does not let money be asked for; nothing when it has not said so. */
export function refusalReason(failure: unknown) {
  const { message } = asApiError(asApiError(failure).error_map);
  return typeof message === 'string' ? message : undefined;
}

export const tellRefusal = (title: string, reason: string, onPress?: () => void) =>
  showAlert(title, reason, [{ text: translate('GOT_IT'), onPress }]);
