import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { Constants } from '@/core/constants';
import { useDraftNews } from '@/orderForm/form/useDraftNews';
import { usePlacedElsewhere } from '@/orderForm/form/usePlacedElsewhere';
import { PriceBar } from '@/orderForm/price/PriceBar';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { HeaderBack } from '@/ui/navigation/HeaderBack';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import type { Step } from '../model/useStep';
import { useWizard } from '../model/useWizard';
import { sendBackClick } from '../model/wizardTracking';
import { DraftMenu } from './DraftMenu';
import { StepTitle } from './StepTitle';

interface StepPageProps extends ComponentProps<typeof PriceBar> {
  step: Step;
  /** Per cent. Without it there is no progress bar. */
  progress?: number;
  title?: string;
  /** Explains the title. */
  explain?: () => void;
  /** Leaves for the list of orders; without it there is no menu. */
  goHome?: () => void;
  /** For steps that do more than close when the user goes back. */
  goBack?: () => void;
  children: ReactNode;
}

/** The frame of every step: progress, title, price and the button that leads on. */
export function StepPage({
  step,
  progress,
  title,
  explain,
  goHome,
  goBack,
  children,
  ...bar
}: StepPageProps) {
  const { directory, order, isBusy } = step;
  const hasMenu = Boolean(goHome && order?.id);
  useStepHeader({ hasMenu, goHome, goBack });
  const { draft } = useWizard();
  // Covered steps are still mounted: only the one on top reacts.
  const isCovered = !useIsFocused();
  usePlacedElsewhere(draft, isBusy || isCovered);
  useDraftNews(draft);
  return (
    <KeyboardSpace>
      {progress !== undefined && <ProgressBar progress={progress} isDone={progress === 100} />}
      <LoadingOverlay shown={isBusy} />
      {directory ? (
        <>
          <KeyboardPage>
            {title && <StepTitle text={title} onPress={explain} />}
            {children}
          </KeyboardPage>
          <PriceBar order={order} {...bar} />
        </>
      ) : (
        <OptionsLoading />
      )}
    </KeyboardSpace>
  );
}

/** Reads the directory if that has failed at the start of the app. */
function OptionsLoading() {
  const reading = useRecord(async () => {
    await Constants.getDirectory();
    return {};
  });
  return <RecordFrame of={reading} failed="The options could not be loaded" />;
}

type StepHeader = Pick<StepPageProps, 'goHome' | 'goBack'> & { hasMenu: boolean };

function useStepHeader({ hasMenu, goHome, goBack }: StepHeader) {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => goHome?.());
  const back = useEffectEvent(() => {
    if (goBack) return goBack();
    sendBackClick();
    navigation.goBack();
  });
  const hasOwnBack = Boolean(goHome ?? goBack);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (hasMenu ? <DraftMenu goHome={leave} /> : null),
      ...(hasOwnBack && { headerLeft: () => <HeaderBack onPressBack={back} /> }),
    });
  }, [navigation, hasMenu, hasOwnBack]);
}
