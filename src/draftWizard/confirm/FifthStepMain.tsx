import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { placeDraft } from '@/core/orders/draft/placeDraft';
import type { Order } from '@/core/records/order';
import type { DraftFields } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useShowPlaced } from '@/orderForm/form/useShowPlaced';
import { titleOfField } from '@/orderForm/model/buildSteps';
import { FieldError } from '@/ui/input/FieldError';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { useRecord } from '@/ui/reading/useRecord';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { StepPage } from '../kit/StepPage';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { lastPrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { useWizard } from '../model/useWizard';
import { sendWizardEvent } from '../model/wizardTracking';
import { OrderAddOns } from './OrderAddOns';
import { OrderSummary } from './OrderSummary';
import { PromoCodeRow } from './PromoCodeRow';

/** Shows the order once more, takes a promo code and add-ons, and places it. */
export default function FifthStepMain() {
  const params = useParams<'FifthStepMain'>();
  const { draft } = useWizard();
  const { baseStyles } = useThemeStyles();
  const open = useOpen();
  const leave = useLeave();
  const showPlaced = useShowPlaced();
  const addOns = useRef<SheetHandle>(null);
  const step = useStep();
  const catalogue = useRecord(Orders.getVAS);
  const order = { ...step.order, ...step.fields } as Order;
  const { promocode: refusedCode, ...refused } = step.refused;
  useScreenView('Order Confirm Screen');

  const editDeadline = () => {
    const screen_name = 'Order Form Sixth Step';
    sendWizardEvent('of_edit_deadline_button', { screen_name, order_id: order.id });
    open('EditDeadlineScreen');
  };

  const place = (values: DraftFields) =>
    step.run(async () => {
      draft.take(values);
      const placed = await placeDraft(draft, order.price);
      // Refused fields are marked on the screen, which the sheet covers.
      if (Object.keys(draft.refused.value).length > 0) addOns.current?.dismiss();
      if (!placed) return;
      sendEvent('place_order', { content_id: `OrderId - ${placed.id}` });
      void Orders.orderAnalytics('add_to_cart', null, order);
      void Orders.appFlyersAddCart('af_add_to_cart', order);
      addOns.current?.dismiss();
      showPlaced(placed.id, order.is_private);
    });

  return (
    <StepPage
      step={step}
      progress={100}
      title={translate('DRAFT_ORDER.CHECK_ALL_PROVIDED')}
      goBack={leave}
      goHome={() => navigate('OrdersList')}
      final
      withVas
      {...lastPrice(step)}
      manualPriceCheck={params?.manualPrice}
      pressNext={() => addOns.current?.present()}
    >
      <View style={[styles.card, baseStyles.bgUI7]}>
        <View style={styles.topic}>
          <AppText tone="second">{translate('DRAFT_ORDER.ASSIGNMENT_TOPIC')}:</AppText>
          <AppText weight="semibold">{order.topic}</AppText>
          {Object.entries(refused).map(([name, reason]) => (
            <FieldError key={name} formInput text={`${titleOfField(name)}: ${reason}`} />
          ))}
        </View>
        <View style={[styles.part, baseStyles.borderTopUI6]}>
          <OrderSummary
            order={order}
            manualPrice={params?.manualPrice}
            editDeadline={editDeadline}
          />
        </View>
        <View style={[styles.part, baseStyles.borderTopUI6]}>
          <PromoCodeRow
            order={order}
            refusal={refusedCode}
            onPressPromo={() =>
              open('PromoCode', {
                goBackAction: (promocode) => {
                  if (promocode !== order.promocode) void step.update({ promocode });
                },
              })
            }
            deletePromo={() => void step.update({ promocode: null })}
          />
        </View>
      </View>
      <AppBottomSheet bottomSheetRef={addOns}>
        <OrderAddOns step={step} catalogue={catalogue} placeBtnPress={place} />
      </AppBottomSheet>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 16, paddingHorizontal: 16, borderRadius: 12 },
  topic: { gap: 4, paddingVertical: 16 },
  part: { gap: 12, paddingVertical: 16 },
});
