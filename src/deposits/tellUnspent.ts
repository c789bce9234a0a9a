import { failureText, handleError } from '@/core/failures/errorHandler';
import { isRefusal, isUnanswered } from '@/core/http/apiError';
import { showAlert } from '@/platform/screen/alert';
import type { DepositAim } from './depositAim';

const steps = {
  hire: { name: 'Your hire', failed: 'Nobody was hired' },
  size: { name: 'The new size', failed: 'The size was not changed' },
  funds: { name: 'Your payment', failed: 'No funds were added' },
  bonus: { name: 'Your bonus', failed: 'No bonus was paid' },
};

/** Tells the user that what the money is for has failed or is unconfirmed. */
export function tellUnspent({ order_type: type, editSize }: DepositAim, failure: unknown) {
  const isLost = isUnanswered(failure);
  if (!type || !(isLost || isRefusal(failure))) return handleError(failure);
  const { name, failed } = steps[type === 'bid' ? (editSize ? 'size' : 'hire') : type];
  const [title, text] = isLost
    ? [
        `${name} is not confirmed yet`,
        'The connection was lost. Your money stays on your balance until then, and trying again costs nothing more.',
      ]
    : [failed, `${failureText(failure)}\n\nYour money stays on your balance.`];
  showAlert(title, text, [{ text: 'Got It' }]);
}
