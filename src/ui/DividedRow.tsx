import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeStyles } from './theme';

interface DividedProps {
  children: ReactNode[];
  /** Facts that do not fit move to the next line, without a divider before them. */
  wraps?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Facts in a row, with a thin line between each two that are there. */
export function DividedRow({ children, wraps = false, style }: DividedProps) {
  const { baseStyles } = useThemeStyles();
  const line = <View style={[baseStyles.orderCardDivider, wraps && styles.edge]} />;
  // Not `Children.toArray`: it copies them, and then facts without a change are drawn again.
  const facts = children.filter(Boolean);
  if (wraps) {
    return (
      <View style={[styles.wrapping, style]}>
        {facts.map((fact, index) => (
          <View key={index} style={styles.fact}>
            {line}
            {fact}
          </View>
        ))}
      </View>
    );
  }
  return (
    <View style={[styles.row, style]}>
      {facts.map((fact, index) => (
        <Fragment key={index}>
          {index > 0 && line}
          {fact}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Cuts off the line before the first fact of each row.
  wrapping: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 17,
    rowGap: 4,
    overflow: 'hidden',
  },
  fact: { justifyContent: 'center', maxWidth: '100%' },
  edge: { position: 'absolute', start: -9 },
});
