import { useRef } from 'react';
import { Subject } from '@/core/live/subject';
import { useSubscription } from '@/core/live/useSubscription';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { EmailVerified } from './EmailVerified';

const HEIGHT = 400;

/** A mailed link has confirmed the user's e-mail address. */
export const emailVerified = new Subject<void>();

/** Opens when `emailVerified` fires; the root of the app holds one. */
export function EmailVerifiedSheet() {
  const sheet = useRef<SheetHandle>(null);
  useSubscription<void>(
    (listener) => emailVerified.subscribe(listener),
    () => sheet.current?.present(),
  );
  return (
    <AppBottomSheet bottomSheetRef={sheet} snap={HEIGHT}>
      <EmailVerified close={() => sheet.current?.dismiss()} />
    </AppBottomSheet>
  );
}
