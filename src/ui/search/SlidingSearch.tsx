import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInputProps, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { TextField, type TextFieldHandle } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { useThemeStyles } from '@/ui/theme';
import { normalizeText } from './normalizeText';

const SLIDE = { duration: 500 };
const HEIGHT = 58;
const HIDDEN = -70;
const UNDER_HEADER = 0;
/** Leaves room for the title of a sheet. */
const UNDER_TITLE = 50;

interface DropSearchInputProps {
  /** Its header gets the button that shows and hides the field. */
  navigation?: { setOptions: (options: { headerRight: () => ReactNode }) => void };
  searchDisplay: boolean;
  placeholder?: string;
  keyboardType?: TextInputProps['keyboardType'];
  onPressSearch?: () => void;
  /** Called for every change of the text: normalized, and as it was typed. */
  onChangeText: (text: string, typed: string) => void;
  cleareInput?: (text: string) => void;
  /** Asks the list below to make room, or to take it back. */
  moveDown?: (down: boolean) => void;
  noAnimation?: boolean;
  withoutIcon?: boolean;
}

/** A search field that slides down from under the header. */
export function SlidingSearch({
  navigation,
  searchDisplay,
  placeholder = translate('SEARCH'),
  keyboardType,
  onPressSearch,
  onChangeText,
  cleareInput,
  moveDown,
  noAnimation = false,
  withoutIcon = false,
}: DropSearchInputProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus();
  const field = useRef<TextFieldHandle>(null);
  const offset = useSharedValue(noAnimation ? UNDER_TITLE : HIDDEN);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const shownAt = withoutIcon ? UNDER_TITLE : UNDER_HEADER;

  const arrive = (shown: boolean) => {
    if (!noAnimation && shown) field.current?.focus();
    if (!noAnimation && !shown) {
      field.current?.blur();
      Keyboard.dismiss();
    }
    if (!shown) moveDown?.(false);
  };
  const onArrival = useEffectEvent(arrive);

  const slide = useEffectEvent((shown: boolean) => {
    if (shown) {
      moveDown?.(true);
    } else {
      cleareInput?.('');
      field.current?.clear();
    }
    offset.set(
      withTiming(shown ? shownAt : HIDDEN, SLIDE, (finished) => {
        if (finished) scheduleOnRN(onArrival, shown);
      }),
    );
  });

  const placeButton = useEffectEvent(() => {
    if (withoutIcon) return;
    navigation?.setOptions({
      headerRight: () => <HeaderButton isOpen={searchDisplay} onPress={onPressSearch} />,
    });
  });

  useEffect(() => {
    placeButton();
    slide(searchDisplay);
  }, [searchDisplay]);

  const tint = focused ? colors.primary : colors.ui1;
  return (
    <View style={[styles.window, { height: shownAt + HEIGHT }]} aria-hidden={!searchDisplay}>
      <Animated.View style={[withoutIcon ? baseStyles.bgUI7 : baseStyles.bgUI9, sliding]}>
        <View style={[styles.box, baseStyles.bgUI7]}>
          <TextField
            ref={field}
            accessibilityLabel={translate('SEARCH')}
            placeholder={placeholder}
            placeholderTextColor={tint}
            editable={searchDisplay}
            tabIndex={searchDisplay ? 0 : -1}
            autoCorrect={false}
            keyboardType={keyboardType}
            onChangeText={(text) => onChangeText(normalizeText(text), text.trim())}
            {...focusHandlers}
            style={[
              styles.field,
              txtStyles.fs14Regular,
              txtStyles.txtUI1,
              focused ? [baseStyles.brUIPrimary, baseStyles.bgUI9] : baseStyles.bgInput,
            ]}
          />
          <View style={styles.icon}>
            <Search size={16} strokeWidth={3} color={tint} />
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

function HeaderButton({ isOpen, onPress }: { isOpen: boolean; onPress?: () => void }) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={isOpen ? 'Close search' : translate('SEARCH')}
      hitSlop={10}
      style={styles.button}
      handlePress={() => onPress?.()}
    >
      {isOpen ? (
        <CircleX size={24} color={colors.ui1} />
      ) : (
        <SvgIcon url={svgList.search} color={colors.ui1} />
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  // Cuts off what has slid out, which would else lie over the header.
  window: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  box: { height: HEIGHT, paddingVertical: 8, paddingHorizontal: 16 },
  field: {
    width: '100%',
    height: 40,
    paddingStart: 31,
    paddingEnd: 11,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
  },
  icon: { position: 'absolute', top: 20, left: 25, pointerEvents: 'none' },
  button: { marginEnd: 19 },
});
