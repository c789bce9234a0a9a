import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { BackArrow } from '@/ui/navigation/BackArrow';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useTitle } from '@/ui/navigation/useTitle';
import { AppText } from '@/ui/text/AppText';

interface DepositHeader {
  /** The number of the deposit, once it has one. */
  id?: number;
  /** The title until then, where it is not the usual one. */
  title?: string;
  /** Runs when "Cancel" is pressed. When given, "Cancel" replaces "Back". */
  cancel?: () => void;
  canGoBack?: boolean;
}

/** The header of a deposit. A swipe does not leave it, since that happens too easily. */
export function useDepositHeader({ id, title, cancel, canGoBack = true }: DepositHeader) {
  const navigation = useNavigation();
  const isCancelable = cancel !== undefined;
  const leave = useEffectEvent(() => cancel?.());

  useTitle(id === undefined ? title : `Deposit #${id}`);
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      ...(!canGoBack && { headerBackVisible: false, headerLeft: () => null }),
      ...(isCancelable && { headerLeft: () => <CancelButton press={() => leave()} /> }),
    });
  }, [navigation, isCancelable, canGoBack]);
  useBackPress(isCancelable || !canGoBack, () => cancel?.());
}

/** On a narrower screen the header has no room for an arrow beside the word. */
const NARROW = 360;

function CancelButton({ press }: { press: () => void }) {
  const { width } = useWindowDimensions();
  const text = translate('CANCEL');
  return (
    <PressableScale
      accessibilityLabel={text}
      hitSlop={16}
      handlePress={press}
      style={styles.button}
    >
      {width >= NARROW && <BackArrow />}
      <AppText size={14}>{text}</AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  // The arrow stays where it was on the page before.
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    marginHorizontal: isIOS ? 0 : 11,
  },
});
