import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';

dayjs.extend(localizedFormat);

/** Since when somebody has had an account; nothing while that is not known. */
export function MemberSince({ date }: { date?: string }) {
  if (!date) return null;
  return (
    <AppText size={12} tone="second">
      {translate('PROFILE_VIEW.MEMBER')}: {dayjs(date).format('LL')}
    </AppText>
  );
}
