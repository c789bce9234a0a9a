import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { CountBadge } from '@/ui/filters/CountBadge';
import { useDebounced } from '@/ui/useDebounced';
import { useThemeStyles } from './theme';

/** A shorter wait is not shown, or the tabs would flicker. */
const DIMMED_AFTER_MS = 150;

interface SegmentedControlProps {
  values: string[];
  /** The number of new items on each page. */
  badges?: (string | number | undefined)[];
  selected: number;
  select: (index: number) => void;
  disabled?: boolean;
}

/** Tabs, of which one is open. */
export function SegmentedControl({
  values,
  badges = [],
  selected,
  select,
  disabled = false,
}: SegmentedControlProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const isDimmed = useDebounced(disabled, DIMMED_AFTER_MS) && disabled;
  const active = [baseStyles.activeTabStyle, { borderColor: colors.primary }];
  return (
    <View accessibilityRole="tablist" style={[styles.row, isDimmed && styles.dimmed]}>
      {values.map((value, index) => (
        <Pressable
          // Not the text: it may contain a number that changes.
          key={index}
          accessibilityRole="tab"
          aria-selected={index === selected}
          disabled={disabled}
          onPress={() => select(index)}
          style={[styles.segment, baseStyles.tabStyle, index === selected && active]}
        >
          <Text
            allowFontScaling={false}
            style={[
              baseStyles.tabTextStyle,
              styles.text,
              index === selected && txtStyles.txtPrimary,
            ]}
          >
            {value}
          </Text>
          {badges[index] !== undefined && <CountBadge>{badges[index]}</CountBadge>}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dimmed: { opacity: 0.5 },
  // Longer names get more of the row. A counter without space beside its name goes below it.
  segment: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 44,
    paddingHorizontal: 6,
  },
  text: { textAlign: 'center' },
});
