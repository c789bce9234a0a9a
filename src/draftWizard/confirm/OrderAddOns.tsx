import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { chosenAddOns } from '@/core/orders/draft/draftFields';
import type { DraftFields } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import { PriceBar } from '@/orderForm/price/PriceBar';
import { AddOnSwitch } from '@/orderForm/steps/AddOnSwitch';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { AppText } from '@/ui/text/AppText';
import { lastPrice } from '../model/usePrice';
import type { Step } from '../model/useStep';
import { sendWizardEvent } from '../model/wizardTracking';

interface OrderAddOnsProps {
  step: Step;
  /** All add-ons that there are, with the state of their loading. */
  catalogue: ComponentProps<typeof RecordFrame<{ objects: VasFeature[] }>>['of'];
  /** Places the order with these choices. */
  placeBtnPress: (values: DraftFields) => unknown;
}

/** The add-ons of an order, and the button that places it with them. */
export function OrderAddOns({ step, catalogue, placeBtnPress }: OrderAddOnsProps) {
  const { order = {}, fields } = step;
  const { vas_features = [] } = order;
  const all = catalogue.record?.objects ?? [];
  const chosen = (fields.new_vas_features ?? [])
    .filter(({ is_selected }) => is_selected)
    .map(({ feature_id }) => feature_id);

  const handleSwitchChange = (id: number, isOn: boolean) => {
    sendWizardEvent(isOn ? 'vas_order_form_select' : 'vas_order_form_deselect', {
      screen_name: isOn ? 'Vas Select' : 'Vas Deselect',
      order_id: order.id,
      click_text: all.find((addOn) => addOn.id === id)?.name,
    });
    const others = chosen.filter((one) => one !== id);
    void step.update({ new_vas_features: chosenAddOns(all, isOn ? [...others, id] : others) });
  };

  const place = () => {
    if (vas_features.length > 0) {
      const extras = vas_features.filter(({ is_benefit }) => !is_benefit);
      sendWizardEvent('vas_order_form_add', {
        screen_name: 'Vas Selected',
        order_id: order.id,
        click_text: extras.map(({ name }) => name).join(';'),
      });
    }
    // The shown choices are sent again, because another phone may have changed them.
    return placeBtnPress({ new_vas_features: chosenAddOns(all, chosen) });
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
                  isSwitchSelected={(id) => chosen.includes(id)}
                  handleSwitchChange={handleSwitchChange}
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
        {...lastPrice(step)}
        pressNext={place}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
