import dayjs from 'dayjs';
import Calendar from 'lucide-react-native/icons/calendar';
import Clock from 'lucide-react-native/icons/clock';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { showProblem } from '@/core/failures/errorHandler';
import { isIOS } from '@/core/isIOS';
import { allowedDeadline, hasPassed } from '@/core/orders/deadlines';
import { draftDefaults } from '@/core/orders/draft/orderFormDefaults';
import { translate } from '@/core/texts';
import { FieldError } from '@/ui/input/FieldError';
import { PickField } from '@/ui/input/PickField';
import { FloatingSheet } from '@/ui/sheet/FloatingSheet';
import type { SheetHandle } from '@/ui/sheet/ModalSheet';
import { AppText } from '@/ui/text/AppText';
import { deadlinePresets } from '../model/deadlinePresets';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { OptionChip } from '../steps/OptionChip';
import { SaveStepButton } from '../steps/SaveStepButton';
import { stepStyles } from '../steps/stepStyles';
import { sendStepEvent } from '../steps/stepTracking';
import { DeadlinePicker } from './DeadlinePicker';

/** Until when the paper is needed. */
export function DeadlineStep({ step }: { step: OrderFormStep }) {
  const { model, fields, order } = useOrderForm();
  const sheet = useRef<SheetHandle>(null);
  const [deadline, setDeadline] = useState(() => {
    const { deadline: former } = fields;
    return former && !hasPassed(former) ? former : draftDefaults().deadline;
  });
  const [presets, setPresets] = useState(deadlinePresets);
  const [pickerMode, setPickerMode] = useState<'date' | 'time'>('date');
  const [isPicking, setPicking] = useState(false);

  const closePicker = () => {
    if (isIOS) sheet.current?.dismiss();
    else setPicking(false);
  };

  const changeDeadline = (chosen: Date | string) => {
    const allowed = allowedDeadline(new Date(chosen));
    if (allowed) setDeadline(allowed);
    else showProblem(translate('DRAFT_ORDER.DEADLINE_CAN_NOT_GREATER'));
  };

  const choosePreset = (chosen: string) => {
    // Counted from now, because the step may have been open for hours.
    const present = deadlinePresets();
    setPresets(present);
    const preset = present.find(({ title }) => title === chosen);
    if (preset) changeDeadline(preset.value);
  };

  const values = () =>
    deadline ? { deadline: new Date(deadline).toISOString(), for_final_date: null } : undefined;
  const saveDeadline = () => {
    const chosen = values();
    if (!chosen) {
      showProblem(step.selectorTitle ?? '');
      return;
    }
    if (hasPassed(chosen.deadline)) {
      showProblem(translate('DRAFT_ORDER.DEADLINE_HAS_PASSED'));
      return;
    }
    sendStepEvent('of_deadline', step, { order });
    model.saveStep('deadline', chosen);
  };

  const field = (mode: typeof pickerMode) => (
    <View style={stepStyles.tab}>
      <PickField
        caption="hidden"
        label={mode === 'time' ? 'Time' : 'Date'}
        placeholder={step.selectorTitle}
        value={deadline && dayjs(deadline).format(mode === 'time' ? 'h:mm A' : 'ddd, MMM D')}
        icon={mode === 'time' ? Clock : Calendar}
        open={() => {
          setPickerMode(mode);
          if (isIOS) sheet.current?.present();
          else setPicking(true);
        }}
      />
    </View>
  );
  const picker = (
    <DeadlinePicker
      initialDate={deadline ?? order?.deadline}
      pickerMode={pickerMode}
      changeDeadline={changeDeadline}
      closePicker={closePicker}
    />
  );

  return (
    <>
      {hasPassed(fields.deadline) && (
        <FieldError formInput text="Your former deadline has passed. Please choose a new one." />
      )}
      <View style={stepStyles.tabs}>
        {field('date')}
        {field('time')}
      </View>
      {!order && (
        <>
          <AppText size={12} tone="second">
            Popular:
          </AppText>
          <View role="radiogroup" aria-label={step.title} style={stepStyles.chips}>
            {presets.map((preset) => (
              <OptionChip
                key={preset.title}
                entry={preset}
                isChosen={Boolean(deadline) && dayjs(deadline).isSame(preset.value, 'second')}
                choose={() => choosePreset(preset.title)}
              />
            ))}
          </View>
        </>
      )}
      <SaveStepButton values={values} pressSave={saveDeadline} />
      {isIOS ? (
        <FloatingSheet detachModalRef={sheet} enableContentPanningGesture={false}>
          {picker}
        </FloatingSheet>
      ) : (
        isPicking && picker
      )}
    </>
  );
}
