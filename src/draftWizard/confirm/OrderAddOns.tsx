import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DraftFields, DraftOrder } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import { PriceBar } from '@/orderForm/price/PriceBar';
import { AddOnSwitch } from '@/orderForm/steps/AddOnSwitch';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { AppText } from '@/ui/text/AppText';
import { savedPrice } from '../model/usePrice';
import { sendWizardEvent } from '../model/wizardEvents';

interface OrderAddOnsProps {
  order: DraftOrder;
  /** The reading of all add-ons that there are. */
  catalogue: ComponentProps<typeof RecordFrame<{ objects: VasFeature[] }>>['of'];
  /** Changes the draft; resolves with whether that worked. */
  updateVas: (values: DraftFields) => Promise<boolean>;
  placeBtnPress: () => unknown;
}

/** The add-ons of an order, and the button that places it with them. */
export function OrderAddOns({ order, catalogue, updateVas, placeBtnPress }: OrderAddOnsProps) {
  const vas_features = order.vas_features ?? [];
  /** What is on its way to the draft, the latest last. */
  const [changes, setChanges] = useState<{ id: number; isOn: boolean }[]>([]);

  const isSwitchSelected = (id: number) =>
    changes.filter((change) => change.id === id).at(-1)?.isOn ??
    vas_features.some((addOn) => addOn.id === id);

  const handleSwitchChange = async (id: number, isOn: boolean) => {
    sendWizardEvent(isOn ? 'vas_order_form_select' : 'vas_order_form_deselect', {
      screen_name: isOn ? 'Vas Select' : 'Vas Deselect',
      order_id: order.id,
      click_text: catalogue.record?.objects.find((addOn) => addOn.id === id)?.name,
    });
    const change = { id, isOn };
    setChanges((known) => [...known, change]);
    await updateVas({ new_vas_features: [{ feature_id: id, is_selected: isOn }] });
    // From here on the switch shows the saved state.
    setChanges((known) => known.filter((one) => one !== change));
  };

  const place = () => {
    if (vas_features.length > 0) {
      const chosen = vas_features.filter(({ is_benefit }) => !is_benefit);
      sendWizardEvent('vas_order_form_add', {
        screen_name: 'Vas Selected',
        order_id: order.id,
        click_text: chosen.map(({ name }) => name).join(';'),
      });
    }
    return placeBtnPress();
  };

  return (
    <View>
      <View style={styles.list}>
        <AppText heading size={16} weight="semibold">
          Add-ons:
        </AppText>
        <RecordFrame of={catalogue} failed="The add-ons could not be loaded">
          {({ objects }) =>
            objects
              .filter(({ is_benefit }) => !is_benefit)
              .map((item) => (
                <AddOnSwitch
                  isExplained
                  key={item.id}
                  item={item}
                  isSwitchSelected={isSwitchSelected}
                  handleSwitchChange={(id, isOn) => void handleSwitchChange(id, isOn)}
                />
              ))
          }
        </RecordFrame>
      </View>
      <PriceBar
        final
        vasStep
        withVas
        bottomSheet
        order={order}
        finalPrice={savedPrice(order, true)}
        isPricing={changes.length > 0}
        pressNext={place}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
