import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { PageFoot } from '@/ui/PageFoot';

interface PayoutFormButtonProps {
  isFormValid: boolean;
  submit: () => void;
  isBusy: boolean;
  /** Given by forms whose button names the next step. */
  stepNumber?: number;
  edit?: boolean;
}

/** The button of every payout form. */
export function PayoutFormButton({
  isFormValid,
  submit,
  isBusy,
  stepNumber,
  edit = false,
}: PayoutFormButtonProps) {
  const isNext = stepNumber === 1;
  const last = stepNumber && edit ? 'PAYMENT_ACCOUNTS.PROCEED' : 'PAYMENT_ACCOUNTS.ADD';
  return (
    <PageFoot>
      <ReadFirstButton
        size={48}
        color={isNext ? 'blue' : 'green'}
        txt={translate(isNext ? 'PAYMENT_ACCOUNTS.NEXT' : last)}
        disabled={!isFormValid}
        loading={isBusy}
        pressed={submit}
      />
      <LoadingOverlay quiet shown={isBusy} />
    </PageFoot>
  );
}
