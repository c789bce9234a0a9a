import { useNavigation } from '@react-navigation/native';
import Info from 'lucide-react-native/icons/info';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showFlash } from '@/core/failures/flash';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { onTheWire, postponeIfTooSoon } from '@/core/orders/deadlines';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { PageFoot } from '@/ui/PageFoot';
import { DatePickerSheet } from '@/ui/pickers/date/DatePickerSheet';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { useCloseWhenOver } from '../useCloseWhenOver';
import { SelectComponent } from './SelectComponent';
import { useNewDeadline } from './useNewDeadline';

const ANNOUNCE_DELAY_MS = 1000;
const INFO_HEIGHT = 170;

const isResubmitted = ({ status, can_be_resubmitted }: Order) =>
  status === 'CANCELED' && !can_be_resubmitted;

/** Offers a canceled order to other writers, as a new order with a new deadline. */
export default function ResubmitOrder() {
  const { order } = useParams<'ResubmitOrderScreen'>();
  const { baseStyles, colors } = useThemeStyles();
  const navigation = useNavigation();
  const info = useRef<SheetHandle>(null);
  const { deadline, isMoved, choose } = useNewDeadline(order.deadline);
  const [isPicking, setPicking] = useState(false);
  const { isBusy, run } = useWork();
  const leave = useLeave();
  const closeWhenOver = useCloseWhenOver(order.id);

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <PressableScale
            accessibilityLabel="What happens to the order"
            hitSlop={10}
            style={styles.info}
            handlePress={() => info.current?.present()}
          >
            <Info size={24} color={colors.ui1} />
          </PressableScale>
        ),
      }),
    [navigation, colors],
  );

  const resubmit = async () => {
    const work = async () => {
      const placeable = onTheWire(postponeIfTooSoon(deadline.toISOString()));
      const request = () => Orders.resubmitOrder(order.id, placeable, null);
      const reply = await changeOrder(order.id, request, isResubmitted);
      await later(ANNOUNCE_DELAY_MS);
      // After a lost reply the id of the new order is unknown; the customer finds it in the list.
      if (reply.id === order.id) {
        showFlash('The order has been resubmitted.', 'success');
        appEvents.emit('updateOrder', order.id);
      } else appEvents.emit('hired', reply.id);
      appEvents.emit('orders:OPENED');
      appEvents.emit('orders:COMPLETED');
    };
    if (await run(work, () => void closeWhenOver((now) => !now.can_be_resubmitted))) leave();
  };

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <LoadingOverlay shown={isBusy} />
      <View style={styles.content}>
        <View style={[styles.card, baseStyles.bgUI7]}>
          <AppText size={16} weight="semibold">
            {translate('RESUBMIT_ORDER.CHOOSE_DEADLINE_WRITER')}.
          </AppText>
          <SelectComponent
            label={translate('RESUBMIT_ORDER.YOUR_DEADLINE')}
            title={accountDate(deadline.toISOString(), 'MMMM Do')}
            openModal={() => setPicking(true)}
          />
          {isMoved && (
            <AppText tone="second">
              Please note that your deadline has been moved to the nearest available date!
            </AppText>
          )}
        </View>
      </View>
      <PageFoot>
        <ReadFirstButton
          size={48}
          color="green"
          txt={translate('RESUBMIT_ORDER.RESUBMIT')}
          pressed={resubmit}
        />
      </PageFoot>
      {isPicking && (
        <DatePickerSheet
          dateValue={deadline}
          changeValue={choose}
          closeModal={() => setPicking(false)}
        />
      )}
      <AppBottomSheet bottomSheetRef={info} snap={INFO_HEIGHT}>
        <AppText style={styles.about}>
          By resubmitting the order to a different writer, the minimal price of your initial order
          won&apos;t change. When the order is resubmitted, the funds are automatically transferred
          to your new order.
        </AppText>
      </AppBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, padding: 16 },
  card: { padding: 16, gap: 16, borderRadius: 12 },
  info: { marginEnd: 18 },
  about: { paddingHorizontal: 16 },
});
