import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';

type HeaderRight = (() => ReactNode) | undefined;

/** The button at the end of the header. */
const headerRight = () => {
  const options = navigationRef.isReady() ? navigationRef.getCurrentOptions() : undefined;
  return (options as { headerRight?: HeaderRight } | undefined)?.headerRight;
};

/**
 * In the screen's header: ends the choice of several files, and begins another one after that
 * unless the screen has something of its own there.
 */
export function useSelectButton(
  isOffered: boolean,
  selectMode: boolean,
  turnSelectMode: (on: boolean) => void,
) {
  const navigation = useNavigation();
  const [wasOn, setWasOn] = useState(false);
  if (selectMode && !wasOn) setWasOn(true);
  const isShown = isOffered && wasOn;
  /** The screen's own button; nothing until it has been looked up. */
  const own = useRef<{ button: HeaderRight }>(undefined);

  const toggle = useEffectEvent(() => turnSelectMode(!selectMode));

  useEffect(() => {
    if (!isShown) return;
    if (selectMode && (!own.current || own.current.button)) {
      own.current = { button: headerRight() };
    }
    if (!selectMode && own.current?.button) return;
    const button = () => <SelectButton isOn={selectMode} press={() => toggle()} />;
    navigation.setOptions({ headerRight: button });
    return () => {
      // The screen may have put something else there since.
      if (headerRight() === button) navigation.setOptions({ headerRight: own.current?.button });
    };
  }, [navigation, isShown, selectMode]);
}

function SelectButton({ isOn, press }: { isOn: boolean; press: () => void }) {
  return (
    <PressableScale hitSlop={12} handlePress={press} style={styles.button}>
      <AppText tone="primary">{isOn ? translate('CANCEL') : 'Select'}</AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 16 } });
