import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ClockChoiceProps {
  value: string;
  changeValue: (value: string) => void;
}

/** Chooses between the 12-hour and the 24-hour clock. */
export function ClockChoice({ value, changeValue }: ClockChoiceProps) {
  const { baseStyles } = useThemeStyles();
  const formats = [
    { format: '12', text: translate('CONTACTS.12_HOURS') },
    { format: '24', text: translate('CONTACTS.24_HOURS') },
  ];
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {formats.map(({ format, text }) => {
        const isSelected = format === value;
        return (
          <Pressable
            key={format}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => changeValue(format)}
            style={[
              styles.card,
              baseStyles.bgUI8,
              isSelected ? baseStyles.brUIPrimary : baseStyles.brUI6,
            ]}
          >
            <AppText size={16}>{text}</AppText>
            <View aria-hidden style={styles.mark}>
              <Checkbox radioBtn iconFillColorSame isSelected={isSelected} disabled />
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    minHeight: 48,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 12,
  },
  mark: { pointerEvents: 'none' },
});
