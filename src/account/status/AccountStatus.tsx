import { useRef } from 'react';
import type { User } from '@/core/records/user';
import { RowButton } from '@/ui/button/RowButton';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { BiddingLimitCard } from './BiddingLimitCard';
import { BiddingLimitSheet } from './BiddingLimitSheet';
import { useBiddingLimit } from './useBiddingLimit';

/** The state of the account. If something limits it, a press explains the limit. */
export function AccountStatus({ user }: { user: User }) {
  const limit = useBiddingLimit();
  const sheet = useRef<SheetHandle>(null);
  const isExplained = user.state === 'suspended' || user.role === 'writer';
  const card = <BiddingLimitCard user={user} limit={limit} showCircle={isExplained} />;
  if (!isExplained) return card;
  return (
    <>
      <RowButton role="button" onPress={() => sheet.current?.present()}>
        {card}
      </RowButton>
      <AppBottomSheet bottomSheetRef={sheet}>
        <BiddingLimitSheet user={user} limit={limit} />
      </AppBottomSheet>
    </>
  );
}
