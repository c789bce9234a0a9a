import { StyleSheet } from 'react-native';
import type { UserPromoCode } from '@/core/records/promocode';
import { translate } from '@/core/texts';
import { usePagedList } from '@/ui/lists/usePagedList';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { AppText } from '@/ui/text/AppText';
import { PromoCodeOption } from './PromoCodeOption';
import { Promocodes } from './Promocodes';

interface OwnPromoCodesProps {
  /** The code that the order has now. */
  chosen?: string | null;
  choose: (code: UserPromoCode) => void;
}

/** The codes that the customer can still use; nothing when there are none. */
export function OwnPromoCodes({ chosen, choose }: OwnPromoCodesProps) {
  const { rows, failure, pager } = usePagedList(() => Promocodes.getPromocodes('active'), {
    isLive: true,
  });
  return (
    <RecordFrame
      of={{ record: rows, failure, load: () => pager.load() }}
      failed="Your promo codes could not be loaded"
    >
      {(codes) =>
        codes.length > 0 && (
          <>
            <AppText tone="second" style={styles.heading}>
              {translate('DRAFT_ORDER.OR_USE_AVAILABLE')}:
            </AppText>
            {codes.map((code) => (
              <PromoCodeOption
                key={code.id}
                newForm
                promocode={code}
                isSelected={code.promocode === chosen}
                pressCode={() => choose(code)}
              />
            ))}
          </>
        )
      }
    </RecordFrame>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 8 } });
