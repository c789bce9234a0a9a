import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DraftFields } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useOrderForm } from '../model/useOrderForm';
import { stepStyles } from './stepStyles';

interface SaveStepButtonProps {
  pressSave: () => unknown;
  /** The editor's present values; nothing while they cannot be saved. */
  values: () => DraftFields | undefined;
  /** There is nothing to save: the step is passed over. */
  skipBtn?: boolean;
  noTopSpace?: boolean;
  extraStyles?: StyleProp<ViewStyle>;
}

/** Ends a step of the order form. */
export function SaveStepButton({
  pressSave,
  values,
  skipBtn = false,
  noTopSpace,
  extraStyles,
}: SaveStepButtonProps) {
  const { openEditor } = useOrderForm().model;
  /** The values that the editor starts with. They do not count as a change of the user. */
  const [proposed] = useState(() => JSON.stringify(values()));
  const isChanged = useEffectEvent(() => JSON.stringify(values()) !== proposed);
  const latest = useEffectEvent(values);
  const save = useEffectEvent(() => void pressSave());
  useEffect(() => {
    // Stays true, because a changed value may be saved already: changing it back is a change, too.
    let wasChanged = false;
    return openEditor.hold({
      isChanged: () => (wasChanged ||= isChanged()),
      values: () => latest(),
      save: () => save(),
    });
  }, [openEditor]);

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
