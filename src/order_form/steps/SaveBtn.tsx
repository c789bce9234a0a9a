import { useContext, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { OpenStepContext } from './openStep';
import { stepStyles } from './stepStyles';

interface SaveBtnProps {
  pressSave: () => unknown;
  /** There is nothing to save: the step is passed over. */
  skipBtn?: boolean;
  noTopSpace?: boolean;
  extraStyles?: StyleProp<ViewStyle>;
}

/** Ends a step of the order form. */
export function SaveBtn({ pressSave, skipBtn = false, noTopSpace, extraStyles }: SaveBtnProps) {
  const openStep = useContext(OpenStepContext);
  useEffect(() => openStep.hold(pressSave), [openStep, pressSave]);

  return (
    <Button
      size={48}
      icon="next"
      color={skipBtn ? 'neutral9' : 'primary'}
      txt={translate(skipBtn ? 'DRAFT_ORDER.SKIP' : 'DRAFT_ORDER.SAVE')}
      pressed={pressSave}
      extraStyles={[!noTopSpace && stepStyles.aboveSave, extraStyles]}
    />
  );
}
