import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
/** In the screen's header: ends the choice of several files, and begins another one after that. */
export function useSelectButton(
  isOffered: boolean,
  selectMode: boolean,
  turnSelectMode: (on: boolean) => void,
) {
  const navigation = useNavigation();
  const [wasOn, setWasOn] = useState(false);
  if (selectMode && !wasOn) setWasOn(true);
  const isShown = isOffered && wasOn;

  useEffect(() => {
    if (!isShown) return;
    const headerRight = () => (
      <SelectButton isOn={selectMode} press={() => turnSelectMode(!selectMode)} />
    );
    navigation.setOptions({ headerRight });
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, isShown, selectMode, turnSelectMode]);
}

function SelectButton({ isOn, press }: { isOn: boolean; press: () => void }) {
  return (
    <PressableScale hitSlop={12} handlePress={press} style={styles.button}>
      <AppText tone="primary">{isOn ? translate('CANCEL') : 'Select'}</AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 16 } });
