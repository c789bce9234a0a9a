import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderVasFeature } from '@/core/records/vasFeature';
import { FilesBadge } from '@/files/card/FilesBadge';
import { PressableScale } from '@/ui/button/PressableScale';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const FLAG_SIZE = 14;

interface OrderDetailsRowProps {
  title: string;
  value?: string | null;
  /** The country whose flag follows the value. */
  languageFlag?: string;
  isOverdue?: boolean;
  showNewBadge?: boolean;
  /** Several values, a line for each. */
  multipleValues?: OrderVasFeature[];
  /** The values cannot be pressed. */
  pressDeActive?: boolean;
  setCurrentAddOn?: (addOn: OrderVasFeature) => void;
  /** Shown below the value, such as a button that changes it. */
  children?: ReactNode;
}

/** One fact of an order. */
export function OrderDetailsRow({
  title,
  value,
  languageFlag,
  isOverdue = false,
  showNewBadge = false,
  multipleValues = [],
  pressDeActive = false,
  setCurrentAddOn,
  children,
}: OrderDetailsRowProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.borderBottomUI6]}>
      <View style={styles.title}>
        {showNewBadge && <FilesBadge text="New" tone="red" />}
        <AppText tone={isOverdue ? 'danger' : 'second'}>{title}:</AppText>
      </View>
      <View style={styles.value}>
        {multipleValues.length > 0 ? (
          multipleValues.map((addOn) => (
            <PressableScale
              key={addOn.id}
              disabled={pressDeActive}
              accessibilityRole={pressDeActive ? 'text' : 'button'}
              hitSlop={4}
              handlePress={() => setCurrentAddOn?.(addOn)}
            >
              <AppText tone={pressDeActive ? 'main' : 'primary'}>{addOn.name}</AppText>
            </PressableScale>
          ))
        ) : (
          <View style={styles.text}>
            <AppText tone={isOverdue ? 'danger' : 'main'} style={styles.shrink}>
              {value}
            </AppText>
            {languageFlag && <CountryFlag code={languageFlag} size={FLAG_SIZE} />}
          </View>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  title: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
  },
  value: { flex: 2, gap: 8, alignItems: 'flex-start' },
  text: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  // A long word breaks instead of running off the screen.
  shrink: { flexShrink: 1, minWidth: 0 },
});
