import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { uploadTargets } from '@/core/files/uploadTarget';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { FilesList } from '@/files/list/FilesList';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { OrderStatus } from '@/ui/OrderStatus';
import { AppText } from '@/ui/text/AppText';
import { leaveStep } from '../kit/leaveStep';
import { StepPage } from '../kit/StepPage';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { savedPrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { sendWizardEvent } from '../model/wizardTracking';

const screen_name = 'Order Third Screen';

/** The files of the order, as a step of its own among the older steps. */
export default function ThirdStepMain() {
  const params = useParams<'ThirdStepMain'>();
  const navigation = useNavigation();
  const open = useOpen();
  const leave = useLeave();
  const step = useStep();
  const id = step.order?.id;
  useScreenView(screen_name);
  useLayoutEffect(() => {
    if (id) navigation.setOptions({ headerTitle: () => <DraftTitle id={id} /> });
  }, [navigation, id]);

  const pressNext = () => {
    const isAsked = Constants.settingsValue?.available_private_order;
    open(isAsked ? 'FourthStepMain' : 'FifthStepMain', params);
    sendWizardEvent('of_next_step_3', { screen_name });
  };

  return (
    <StepPage
      step={step}
      progress={50}
      title={`${translate('DRAFT_ORDER.ORDER_FILES')}:`}
      goBack={leave}
      goHome={() => leaveStep(step)}
      finalPrice={savedPrice(step.order, true)}
      manualPriceCheck={params?.manualPrice}
      pressNext={pressNext}
    >
      {id !== undefined && (
        <FilesList
          order={step.order}
          filesListProps={Orders.getOrderFiles(id)}
          filesObject={uploadTargets.customerFiles(id)}
          newForm
          multiSelect={false}
          showEmpty={false}
        />
      )}
    </StepPage>
  );
}

function DraftTitle({ id }: { id: number }) {
  return (
    <View style={styles.title}>
      <AppText heading size={16} weight="semibold" lines={1}>
        {translate('DRAFT_ORDER.ORDER')} #{id}
      </AppText>
      <OrderStatus order={{ status: 'DRAFT' }} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
