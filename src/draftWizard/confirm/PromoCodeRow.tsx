import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { DraftOrder } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { TextLink } from '@/ui/button/TextLink';
import { FieldError } from '@/ui/input/FieldError';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { SummaryRow } from './SummaryRow';

interface PromoCodeRowProps {
  order: DraftOrder;
  /** Why the server does not take the code. */
  refusal?: string;
  onPressPromo: () => void;
  deletePromo: () => void;
}

/** The promo code of the order, or a link to choose one. */
export function PromoCodeRow({ order, refusal, onPressPromo, deletePromo }: PromoCodeRowProps) {
  const { colors } = useThemeStyles();
  const { promocode, discount } = order;
  return (
    <SummaryRow title={translate('DRAFT_ORDER.PROMO_CODE')}>
      {promocode ? (
        <View style={styles.code}>
          <AppText style={styles.text}>
            {promocode}
            {discount && !refusal ? <AppText tone="second"> (-{discount}%)</AppText> : null}
          </AppText>
          <PressableScale
            accessibilityLabel="Remove the promo code"
            hitSlop={14}
            handlePress={deletePromo}
          >
            <Trash size={18} strokeWidth={1.5} color={colors.danger} />
          </PressableScale>
        </View>
      ) : (
        <TextLink text={translate('DRAFT_ORDER.USE_A_PROMOCODE')} press={onPressPromo} />
      )}
      {refusal && <FieldError formInput text={refusal} />}
    </SummaryRow>
  );
}

const styles = StyleSheet.create({
  code: { flexDirection: 'row', alignItems: 'center', gap: 12, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
