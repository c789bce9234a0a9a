import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

interface SegmentedControlProps {
  values: string[];
  selected: number;
  select: (index: number) => void;
  disabled: boolean;
}

/** A few pages side by side, of which one is open. */
export function SegmentedControl({ values, selected, select, disabled }: SegmentedControlProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View accessibilityRole="tablist" style={[styles.row, disabled && styles.disabled]}>
      {values.map((value, index) => (
        <Pressable
          key={value}
          accessibilityRole="tab"
          aria-selected={index === selected}
          disabled={disabled}
          onPress={() => select(index)}
          style={[
            styles.segment,
            baseStyles.tabStyle,
            index === selected && baseStyles.activeTabStyle,
          ]}
        >
          <Text
            style={[baseStyles.tabTextStyle, index === selected && baseStyles.activeTabTextStyle]}
          >
            {value}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  disabled: { opacity: 0.5 },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
