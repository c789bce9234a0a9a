import { useState } from 'react';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import { AppText } from '@/ui/text/AppText';
import { useOrderForm } from '../model/useOrderForm';
import { AddOnSwitch } from './AddOnSwitch';
import { SaveStepButton } from './SaveStepButton';

/** What can be ordered beside the paper itself. */
export function AddOnsStep() {
  const { model, fields, order } = useOrderForm();
  const { vasList } = model;
  const [chosen, setChosen] = useState(() =>
    (fields.new_vas_features ?? [])
      .filter(({ is_selected }) => is_selected)
      .map(({ feature_id }) => feature_id),
  );

  const change = (id: number, isOn: boolean) => {
    const action = isOn ? 'select' : 'deselect';
    sendEvent(`vas_order_form_${action}`, {
      screen_name: isOn ? 'Vas Select' : 'Vas Deselect',
      screen_class: 'Order Form New',
      customer_id: customerId(),
      order_id: order?.id,
      click_text: vasList.find((addOn) => addOn.id === id)?.name,
    });
    setChosen((ids) => [...ids.filter((one) => one !== id), ...(isOn ? [id] : [])]);
  };

  /** The server is told of every add-on, also of those that are not wanted. */
  const values = () => ({
    new_vas_features: vasList.map(({ id }) => ({
      feature_id: id,
      is_selected: chosen.includes(id),
    })),
  });

  return (
    <>
      {vasList.length === 0 && (
        <AppText tone="second">There are no add-ons to choose from.</AppText>
      )}
      {vasList
        .filter(({ is_benefit }) => !is_benefit)
        .map((item) => (
          <AddOnSwitch
            key={item.id}
            item={item}
            isSwitchSelected={(id) => chosen.includes(id)}
            handleSwitchChange={change}
          />
        ))}
      <SaveStepButton
        skipBtn={chosen.length === 0}
        values={values}
        pressSave={() => model.saveStep('new_vas_features', values())}
      />
    </>
  );
}
