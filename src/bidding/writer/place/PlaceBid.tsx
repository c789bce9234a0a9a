import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FormCard } from '@/ui/forms/FormCard';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { MoneyRow } from '@/ui/MoneyRow';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { PageFoot } from '@/ui/PageFoot';
import { ReasonField } from '@/ui/reasons/ReasonField';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { namedReasons } from '../../reasons/namedReasons';
import { useLatestOrder } from '../../useLatestOrder';
import { usePlaceBid } from './usePlaceBid';

const VERBS = { place: 'Place', edit: 'Edit', confirm: 'Confirm' };

/** The form that fits now: the writer may have placed or confirmed the bid on another phone. */
function formFor({ bid }: Order, opened: keyof typeof VERBS) {
  if (!bid || bid.status === 'CANCELED') return opened;
  return bid.status === 'OPENED' && !bid.confirmed ? 'confirm' : 'edit';
}

/** The form in which a writer places, changes or confirms a bid. */
export default function PlaceBid() {
  const params = useParams<'PlaceBid'>();
  const order = useLatestOrder(params.order);
  const [type, setType] = useState(params.type);
  const { baseStyles } = useThemeStyles();
  const offer = usePlaceBid({ order, type });
  const typeNow = formFor(order, type);
  if (type !== typeNow && !offer.isBusy && !offer.isDone) setType(typeNow);
  const { perPage, minePerPage, mine } = offer.figures;
  const verb = VERBS[type];

  useTitle(`${verb} bid`);

  return (
    <KeyboardPage style={baseStyles.background}>
      <LoadingOverlay shown={offer.isBusy} />
      {offer.captcha}
      <FormCard>
        {type === 'edit' && (
          <ReasonField
            title="Please select the reason for bid adjustment:"
            placeholder={translate('END_CONTRACT.REASON')}
            listTitle={translate('END_CONTRACT.REASON')}
            read={() => namedReasons(Orders.getBidEditTypes)}
            value={offer.reason}
            answer={{ type: 'reasonSelect', choose: (chosen) => offer.setReason(String(chosen)) }}
          />
        )}
        <View style={styles.amount}>
          <Input
            formInput
            type="money"
            value={offer.amount}
            placeholder={type === 'edit' ? 'My bid (USD)' : 'Enter amount(USD)'}
            changeInput={offer.setAmount}
          />
          <AppText size={12} tone={offer.isTooLow ? 'danger' : 'second'} style={styles.least}>
            min: ${Billing.asTyped(Billing.unAmount(order.price))}
          </AppText>
        </View>
        <View style={styles.figures}>
          <MoneyRow label="Cost per page:" cents={perPage} />
          <MoneyRow label="My cost per page:" cents={minePerPage} />
          <MoneyRow label="My share:" cents={mine} />
        </View>
      </FormCard>
      <PageFoot>
        <ReadFirstButton
          size={48}
          color="blue"
          txt={`${verb} my bid`}
          disabled={!offer.canSubmit}
          pressed={() => void offer.submit()}
        />
      </PageFoot>
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  amount: { gap: 4 },
  least: { textAlign: 'right' },
  figures: { gap: 8 },
});
