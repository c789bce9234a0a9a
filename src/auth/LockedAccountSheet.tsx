import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { isRefusal } from '@/core/http/apiError';
import { translate } from '@/core/texts';
import { enterMessengerAsVisitor, openMessenger } from '@/platform/messenger/messenger';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { FloatingSheet } from '@/ui/sheet/FloatingSheet';
import { FloatingSheetContent } from '@/ui/sheet/FloatingSheetContent';

const VIOLATION =
  'Your account has been locked due to a violation of our Terms and Сonditions. We’re sorry, but this decision is permanent and your account will not be reinstated. Contact us via live chat in the Help Center should you need any assistance.';
const MERGE =
  'Your account has been locked due to merge with another account. This decision is permanent and your account will not be reinstated. Contact us via live chat in Help Center should you need any assistance.';

/** Gives the sheet time to close before the messenger opens. */
const MESSENGER_DELAY_MS = 500;

export interface LockedAccountHandle {
  /** Opens the sheet. The refusal of the sign-in contains the reason for the lock. */
  present: (failure: unknown) => void;
}

export const isLockedAccount = (failure: unknown) => isRefusal(failure, 'LOCKED_USER_ERROR');

const isMerged = (failure: unknown) =>
  isRefusal(failure) && failure.extra_data?.reason_code === 'MERGING_WITH_ANOTHER_ACCOUNT';

/** Says why a locked account cannot be used, and offers the help center. */
export function LockedAccountSheet({ ref }: { ref: Ref<LockedAccountHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const [info, setInfo] = useState(VIOLATION);

  useImperativeHandle(ref, () => ({
    present(failure) {
      setInfo(isMerged(failure) ? MERGE : VIOLATION);
      const open = () => sheet.current?.present();
      // The messenger opens only for somebody who is registered there.
      enterMessengerAsVisitor().then(open, open);
    },
  }));

  const contactSupport = () => {
    sheet.current?.dismiss();
    setTimeout(() => void openMessenger(), MESSENGER_DELAY_MS);
  };

  return (
    <FloatingSheet detachModalRef={sheet}>
      <FloatingSheetContent
        headerInfo={translate('FORM_ERRORS.ACCOUNT_LOCKED')}
        info={info}
        btnText="Contact help center"
        pressed={contactSupport}
      />
    </FloatingSheet>
  );
}
