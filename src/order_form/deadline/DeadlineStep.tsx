import { useRef, useState } from 'react';
import { View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { DetachModal } from '@/ui/sheet/DetachModal';
import type { SheetHandle } from '@/ui/sheet/ModalSheet';
import { AppText } from '@/ui/text/AppText';
import type { DeadlinePreset } from '../model/deadlinePresets';
import type { StepEditorInputs } from '../model/stepInputs';
import { SaveBtn } from '../steps/SaveBtn';
import { SelectFormItemCard } from '../steps/SelectFormItemCard';
import { SelectorTab } from '../steps/SelectorTab';
import { sendStepEvent } from '../steps/stepEvents';
import { stepStyles } from '../steps/stepStyles';
import { allowedDeadline } from './allowedDeadline';
import { CustomDateTimePicker } from './CustomDateTimePicker';

/** Until when the paper is needed. */
export function DeadlineStep(props: StepEditorInputs) {
  const { data, index, order, defaultOrderData, setValue } = props;
  const sheet = useRef<SheetHandle>(null);
  const [deadline, setDeadline] = useState(data.deadline?.value ?? defaultOrderData?.deadline);
  const [pickerMode, setPickerMode] = useState<'date' | 'time'>('date');
  const [isPicking, setPicking] = useState(false);

  const closePicker = () => {
    if (isIOS) sheet.current?.dismiss();
    else setPicking(false);
  };

  const changeDeadline = (chosen: Date | string) => {
    const allowed = allowedDeadline(new Date(chosen));
    if (allowed) setDeadline(allowed);
    else handleError({ message: translate('DRAFT_ORDER.DEADLINE_CAN_NOT_GREATER') });
  };

  const saveDeadline = () => {
    if (!deadline) {
      handleError({ message: data.selectorTitle });
      return;
    }
    sendStepEvent('of_deadline', data, { order });
    setValue(index, data, { deadline, for_final_date: null });
  };

  const tab = (mode: typeof pickerMode) => (
    <SelectorTab
      deadline
      timeIcon={mode === 'time'}
      item={data}
      selected={deadline}
      onPress={() => {
        setPickerMode(mode);
        if (isIOS) sheet.current?.present();
        else setPicking(true);
      }}
    />
  );
  const picker = (
    <CustomDateTimePicker
      initialDate={deadline ?? order?.deadline}
      pickerMode={pickerMode}
      changeDeadline={changeDeadline}
      closePicker={closePicker}
    />
  );

  return (
    <>
      <View style={stepStyles.tabs}>
        {tab('date')}
        {tab('time')}
      </View>
      {!order && (
        <>
          <AppText size={12} tone="second">
            Popular:
          </AppText>
          <View role="radiogroup" aria-label={data.title} style={stepStyles.chips}>
            {(data.popular as DeadlinePreset[] | undefined)?.map((preset) => (
              <SelectFormItemCard
                key={preset.title}
                data={preset}
                selected={deadline}
                changeDeadline={changeDeadline}
              />
            ))}
          </View>
        </>
      )}
      <SaveBtn pressSave={saveDeadline} />
      {isIOS ? (
        <DetachModal detachModalRef={sheet} enableContentPanningGesture={false}>
          {picker}
        </DetachModal>
      ) : (
        isPicking && picker
      )}
    </>
  );
}
