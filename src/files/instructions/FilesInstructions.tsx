import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Storage } from '@/core/storage';
import { sendEvent } from '@/core/tracking/sendEvent';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useThemeStyles } from '@/ui/theme';
import { HoldFileAnimation } from './HoldFileAnimation';
import { SwipeFileAnimation } from './SwipeFileAnimation';

const PAGES = [
  { Animation: HoldFileAnimation, text: 'Hold a file down to share, delete or select it' },
  { Animation: SwipeFileAnimation, text: 'Swipe a file to the left to delete it' },
] as const;

const noteSeen = () => Storage.storeData('filesInstruction', 'true');

/** Shows once what can be done with files, and closes itself. */
export default function FilesInstructions() {
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const tap = useHaptic('light');
  const [page, setPage] = useState<0 | 1>(0);
  const { Animation, text } = PAGES[page];

  useEffect(() => {
    sendEvent('files_animation_start');
    return () => {
      void noteSeen();
      sendEvent('files_animation_close');
    };
  }, []);

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const end = () => {
    if (page === 0) {
      easeOnIOS();
      return setPage(1);
    }
    tap();
    sendEvent('files_animation_end');
    leave();
  };
  const close = async () => {
    sendEvent('files_animation_close');
    await noteSeen();
    leave();
  };

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <View accessible accessibilityRole="image" accessibilityLabel={text}>
        <Animation key={page} onEnd={end} />
      </View>
      <SquareButton
        icon={svgList.close}
        label="Close"
        pressed={() => void close()}
        style={styles.close}
      />
      <View aria-hidden style={styles.dots}>
        {PAGES.map((_, index) => (
          <View
            key={index}
            style={[baseStyles.paginationDot, index === page && baseStyles.paginationDotActive]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: 80, right: 20 },
  dots: { position: 'absolute', bottom: 32, flexDirection: 'row', gap: 12 },
});
