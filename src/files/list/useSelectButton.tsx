import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { HeaderEnd } from '@/ui/navigation/HeaderEnd';
import { AppText } from '@/ui/text/AppText';

/**
 * While files are chosen, the header ends with "Cancel". Afterwards it ends with "Select", unless the
 * screen has buttons of its own there.
 */
export function useSelectButton(
  isOffered: boolean,
  selectMode: boolean,
  turnSelectMode: (on: boolean) => void,
) {
  const navigation = useNavigation();
  const showInPlace = useContext(HeaderEnd);
  const [wasOn, setWasOn] = useState(false);
  if (selectMode && !wasOn) setWasOn(true);
  const isShown = isOffered && (selectMode || (wasOn && !showInPlace));

  const toggle = useEffectEvent(() => turnSelectMode(!selectMode));
  const show = useEffectEvent((button?: ReactNode) => {
    if (showInPlace) showInPlace(button);
    else navigation.setOptions({ headerRight: button ? () => button : undefined });
  });

  useEffect(() => {
    if (!isShown) return;
    show(<SelectButton isOn={selectMode} press={() => toggle()} />);
    return () => show();
  }, [isShown, selectMode]);
}

function SelectButton({ isOn, press }: { isOn: boolean; press: () => void }) {
  return (
    <PressableScale hitSlop={12} handlePress={press} style={styles.button}>
      <AppText tone="primary">{isOn ? translate('CANCEL') : 'Select'}</AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 16 } });
