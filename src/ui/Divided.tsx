import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeStyles } from './theme';

interface DividedProps {
  children: ReactNode[];
  style?: StyleProp<ViewStyle>;
}

/** Facts in a row, with a thin line between each two that are there. */
export function Divided({ children, style }: DividedProps) {
  const { baseStyles } = useThemeStyles();
  const line = <View style={baseStyles.orderCardDivider} />;
  return (
    <View style={[styles.row, style]}>
      {/* Not `Children.toArray`: it copies them, and then facts without a change are drawn again. */}
      {children.filter(Boolean).map((fact, index) => (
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
});
