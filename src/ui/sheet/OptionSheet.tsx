import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationRef, topScreenKey } from '@/core/navigation';
import { colorScheme } from '@/platform/device/appState';
import { Modal } from '@/platform/screen/topLayer';
import { Pressable } from '@/ui/button/Pressable';
import { textLook } from '@/ui/text/textLook';
import { baseStyle } from '@/ui/theme';
import { type ActionSheetRequest, actionSheets } from './actionSheet';

const DIM = { animationName: { from: { opacity: 0 } }, animationDuration: 200 } as const;
const RISE = {
  animationName: { from: { transform: [{ translateY: 300 }] } },
  animationDuration: 250,
  animationTimingFunction: 'ease-out',
} as const;

/** A few options to choose from, at the bottom of the screen. */
export function OptionSheet({ options, cancelIndex, choose }: ActionSheetRequest) {
  const [dark] = useState(() => colorScheme() === 'dark');
  const { bottom } = useSafeAreaInsets();
  const base = baseStyle(dark);

  const close = (index: number) => {
    actionSheets.next(null);
    if (index >= 0) choose(index);
  };
  const leave = () => close(cancelIndex);

  // A link or a tapped push may open another screen, to which the options do not belong.
  const screenLeft = useEffectEvent(leave);
  useEffect(() => {
    const screen = topScreenKey();
    return navigationRef.addListener('state', () => {
      if (topScreenKey() !== screen) screenLeft();
    });
  }, []);

  return (
    <Modal transparent statusBarTranslucent aria-label="Options" onRequestClose={leave}>
      <Animated.View style={[styles.dimmed, DIM]} />
      <View style={styles.screen}>
        <Animated.View style={[styles.sheet, base.bgUI7, { paddingBottom: bottom }, RISE]}>
          <ScrollView
            bounces={false}
            accessibilityRole="menu"
            contentContainerStyle={styles.options}
          >
            {options.map((option, index) => (
              <Pressable
                key={index}
                accessibilityRole="menuitem"
                onPress={() => close(index)}
                style={({ pressed }) => [styles.option, pressed && base.bgUI8]}
              >
                <Text
                  allowFontScaling={false}
                  style={textLook(
                    dark,
                    16,
                    'regular',
                    index === cancelIndex ? 'second' : 'main',
                    false,
                  )}
                >
                  {option}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        </Animated.View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={leave}
          style={styles.backdrop}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Bottom to top, so that the options come first for the keyboard and for screen readers.
  screen: { flex: 1, flexDirection: 'column-reverse' },
  backdrop: { flex: 1 },
  dimmed: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  sheet: { maxHeight: '80%', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  options: { paddingVertical: 8 },
  option: {
    minHeight: 48,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderRadius: 8,
    justifyContent: 'center',
  },
});
