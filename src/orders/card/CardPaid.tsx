import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';

/** How much of the contract the customer has released. */
export function CardPaid({ paid }: { paid?: number }) {
  return (
    <AppText size={12}>
      {translate('PROFILE_VIEW.PAID')}:{' '}
      <AppText size={12} weight="semibold">
        {paid ? `${paid}%` : '-'}
      </AppText>
    </AppText>
  );
}
