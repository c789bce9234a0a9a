import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { FieldError } from '@/ui/input/FieldError';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { StepPage } from '../kit/StepPage';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { savedPrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { sendWizardEvent } from '../model/wizardTracking';
import { VisibilityCard } from './VisibilityCard';

const screen_name = 'Order Fifth Screen';

/** Who can see the order and bid on it. */
export default function FourthStepMain() {
  const params = useParams<'FourthStepMain'>();
  const leave = useLeave();
  const open = useOpen();
  const step = useStep('is_private');
  const tap = useHaptic('light');
  useScreenView(screen_name);

  const choose = (is_private: boolean) => {
    step.change({ is_private });
    tap();
    sendWizardEvent(is_private ? 'of_private_order' : 'of_open_order', { screen_name });
  };
  const saveThen = async (goOn: () => void) => {
    if (await step.save()) goOn();
  };

  return (
    <StepPage
      step={step}
      progress={74}
      title={translate('DRAFT_ORDER.CHOOSE_PUBLIC_ORDER')}
      goBack={() => void saveThen(leave)}
      // The choice is saved without a question when the wizard closes.
      goHome={() => navigate('OrdersList')}
      finalPrice={savedPrice(step.order)}
      manualPriceCheck={params?.manualPrice}
      pressNext={() => {
        sendWizardEvent('of_next_step_5', { screen_name });
        return saveThen(() => open('FifthStepMain', params));
      }}
    >
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={translate('DRAFT_ORDER.ORDER_VISIBILITY')}
        style={styles.cards}
      >
        {[false, true].map((isPrivate) => (
          <VisibilityCard
            key={String(isPrivate)}
            isPrivate={isPrivate}
            isChosen={Boolean(step.fields.is_private) === isPrivate}
            choose={() => choose(isPrivate)}
          />
        ))}
        {step.refused.is_private && <FieldError formInput text={step.refused.is_private} />}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 } });
