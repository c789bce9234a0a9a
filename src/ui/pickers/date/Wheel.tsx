import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ROW_HEIGHT, WheelMotion } from './WheelMotion';
import type { DateWheel } from './wheelsOf';

export const WHEEL_HEIGHT = 5 * ROW_HEIGHT;

const actions = [{ name: 'increment' }, { name: 'decrement' }];

interface WheelProps {
  wheel: DateWheel;
  /** Called with each row that passes the middle while the user turns the wheel. */
  onTurn: (row: number) => void;
}

/** A column of rows that is turned until the wanted one is in the middle. */
export function Wheel({ wheel, onTurn }: WheelProps) {
  const { txtStyles } = useThemeStyles();
  const { name, rows, row, text, isOutside } = wheel;
  const [motion] = useState(() => new WheelMotion(row));

  useEffect(() => motion.show(row), [motion, row]);
  useEffect(() => () => motion.stop(), [motion]);

  const turn = (to: number | undefined) => {
    if (to !== undefined && to !== row && to >= 0 && to < rows) onTurn(to);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={name}
      aria-valuemin={0}
      aria-valuemax={rows - 1}
      aria-valuenow={row}
      aria-valuetext={text(row)}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }) =>
        turn(nativeEvent.actionName === 'increment' ? row + 1 : row - 1)
      }
    >
      <FlatList
        ref={(list) => motion.attach(list)}
        importantForAccessibility="no-hide-descendants"
        tabIndex={0}
        data={Array.from({ length: rows }, (_, index) => index)}
        keyExtractor={String}
        getItemLayout={(_data, index) => ({
          length: ROW_HEIGHT,
          offset: ROW_HEIGHT * index,
          index,
        })}
        initialScrollIndex={row}
        windowSize={9}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => turn(motion.scrolled(nativeEvent.contentOffset.y))}
        onTouchStart={() => motion.touch()}
        onTouchEnd={() => motion.release()}
        onTouchCancel={() => motion.release()}
        // A phone cancels the touch as soon as it becomes a drag.
        onScrollBeginDrag={() => motion.touch()}
        onScrollEndDrag={() => motion.release()}
        renderItem={({ item }) => (
          <Pressable tabIndex={-1} onPress={() => turn(item)} style={styles.row}>
            <AppText
              size={18}
              tone="inherit"
              lines={1}
              style={item !== row && isOutside(item) ? txtStyles.txtUI5 : txtStyles.txtUI1}
            >
              {text(item)}
            </AppText>
          </Pressable>
        )}
        style={styles.wheel}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { height: WHEEL_HEIGHT, flexGrow: 0, outlineWidth: 0 },
  // The first and the last row reach the middle too.
  rows: { paddingVertical: 2 * ROW_HEIGHT },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
