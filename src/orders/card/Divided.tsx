import { Children, Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** Facts in a row, with a thin line between each two that are there. */
export function Divided({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, style]}>
      {Children.toArray(children).map((fact, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={baseStyles.orderCardDivider} />}
          {fact}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
