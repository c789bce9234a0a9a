import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

const THUMB = 32;

interface PercentSliderProps {
  name: string;
  value: number;
  /** The least that can be chosen; the part of the bar up to it is drawn as paid. */
  min: number;
  /** The thumb was let go at another place, or moved by a screen reader. */
  changeValue: (value: number) => void;
}

/** A bar from 0 to 100 per cent with the paid part in front and a thumb to drag. */
export function PercentSlider({ name, value, min, changeValue }: PercentSliderProps) {
  const { colors } = useThemeStyles();
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number>();
  const startX = useRef(0);
  const shown = dragged ?? value;

  const within = (percent: number) => Math.min(Math.max(Math.round(percent), min), 100);
  const under = ({ nativeEvent }: GestureResponderEvent) =>
    within(value + ((nativeEvent.pageX - startX.current) / width) * 100);

  return (
    <View style={styles.row}>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.track, { backgroundColor: colors.ui5 }]}
      >
        <View style={[styles.part, { width: `${shown}%`, backgroundColor: colors.warning }]} />
        <View style={[styles.part, { width: `${min}%`, backgroundColor: colors.success }]} />
      </View>
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={name}
        aria-valuemin={min}
        aria-valuemax={100}
        aria-valuenow={shown}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          changeValue(within(value + (nativeEvent.actionName === 'increment' ? 1 : -1)))
        }
        onStartShouldSetResponder={() => width > 0}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => {
          startX.current = nativeEvent.pageX;
        }}
        onResponderMove={(event) => setDragged(under(event))}
        onResponderRelease={(event) => {
          setDragged(undefined);
          changeValue(under(event));
        }}
        onResponderTerminate={() => setDragged(undefined)}
        style={[styles.thumb, { left: (width * shown) / 100, backgroundColor: colors.warning }]}
      >
        <View style={[styles.core, { backgroundColor: colors.ui7 }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: THUMB, justifyContent: 'center' },
  // The thumb keeps within the row at both ends.
  track: { height: 6, marginHorizontal: THUMB / 2, borderRadius: 3, overflow: 'hidden' },
  part: { position: 'absolute', height: 6 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: THUMB / 2,
  },
  core: { width: 20, height: 20, borderRadius: 10 },
});
