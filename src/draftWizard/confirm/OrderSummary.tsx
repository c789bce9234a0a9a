import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { Constants } from '@/core/constants';
import { entryOf } from '@/core/orders/draft/draftFields';
import { sizeInWords, sizeText } from '@/core/orders/size/sizeText';
import { accountDate } from '@/core/profile/accountDate';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { TextLink } from '@/ui/button/TextLink';
import { AppText } from '@/ui/text/AppText';
import { capitalized } from '@/ui/text/capitalized';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';
import { useTypeDetails } from '../model/useTypeDetails';
import { sizeTitle } from '../size/sizeTitle';
import { SummaryRow } from './SummaryRow';

dayjs.extend(relativeTime);

function sizeOf(order: Order, unit?: QuantityTypeKey | null) {
  if (!order.quantity) return '';
  if (unit === 'slides' || unit === 'questions' || unit === 'tasks') return sizeText(order, unit);
  const isOfSlides = unit === 'slides_with_notes';
  return sizeInWords(order.quantity, order.words_count, isOfSlides ? 'slide' : 'page');
}

interface OrderSummaryProps {
  order: Order;
  /** The customer has proposed the price. */
  manualPrice?: boolean;
  editDeadline: () => void;
}

/** Everything that was chosen, to read once more. */
export function OrderSummary({ order, manualPrice, editDeadline }: OrderSummaryProps) {
  const { colors } = useThemeStyles();
  const unit = useTypeDetails(order.product).quantity_type_key ?? order.quantity_type_key;
  const titleOf = (field: 'product' | 'service' | 'level') =>
    entryOf(field, order[field], Constants.directoryValue)?.title;
  const timeLeft = useTimeText(() => capitalized(dayjs(order.deadline).fromNow()));
  const showsBudget = manualPrice && Constants.settingsValue?.is_budget_button_enabled;
  return (
    <>
      <SummaryRow title={translate('DRAFT_ORDER.ASSIGNMENT_TYPE')} info={titleOf('product')} />
      <SummaryRow title={sizeTitle(unit, 'DRAFT_ORDER.PAGES')} info={sizeOf(order, unit)} />
      <SummaryRow title={translate('DRAFT_ORDER.SERVICE')} info={titleOf('service')} />
      <SummaryRow title={translate('DRAFT_ORDER.EDUCATION_LEVEL')} info={titleOf('level')} />
      <SummaryRow title={translate('DRAFT_ORDER.YOUR_DEADLINE')} info={accountDate(order.deadline)}>
        {order.deadline && (
          <AppText size={12} tone="second">
            ({timeLeft})
          </AppText>
        )}
        {remoteConfig.getBoolean('short_order_form') && (
          <TextLink text={translate('DRAFT_ORDER.EDIT_DEADLINE')} press={editDeadline} />
        )}
      </SummaryRow>
      <SummaryRow title={translate('DRAFT_ORDER.ORDER_VISIBILITY')}>
        <View style={styles.visibility}>
          <AppText>
            {translate(order.is_private ? 'DRAFT_ORDER.PRIVATE_ORDER' : 'DRAFT_ORDER.OPEN_ORDER')}
          </AppText>
          {order.is_private && <EyeOff size={16} color={colors.ui2} />}
        </View>
      </SummaryRow>
      {showsBudget && (
        <SummaryRow
          title={translate('DRAFT_ORDER.ESTIMATED_BUDGET')}
          info={Billing.inDollars(order.price)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  visibility: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
