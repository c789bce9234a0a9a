import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowButton } from '@/ui/button/RowButton';
import { RadioMark } from '@/ui/choice/RadioMark';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface PaymentMethodCardProps {
  item: { value: string; title: string };
  selected: boolean;
  onPress: () => void;
  /** The last row has no margin below. */
  lastItem: boolean;
  /** Draws the picture at the end of the row. */
  renderCardIcon: () => ReactNode;
}

export function PaymentMethodCard(props: PaymentMethodCardProps) {
  const { item, selected, onPress, lastItem, renderCardIcon } = props;
  const { baseStyles } = useThemeStyles();
  return (
    <RowButton
      role="radio"
      checked={selected}
      onPress={onPress}
      style={[
        styles.row,
        baseStyles.bgUI8,
        selected && baseStyles.inputFocus,
        !lastItem && styles.apart,
      ]}
    >
      <RadioMark selected={selected} />
      <AppText lines={1} style={styles.title}>
        {item.title}
      </AppText>
      <View aria-hidden>{renderCardIcon()}</View>
    </RowButton>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  apart: { marginBottom: 8 },
  title: { flex: 1 },
});
