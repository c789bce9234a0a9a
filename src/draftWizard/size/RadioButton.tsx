import { StyleSheet } from 'react-native';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { Pressable } from '@/ui/button/Pressable';
import { RadioMark } from '@/ui/choice/RadioMark';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface RadioButtonProps {
  radioText: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One of two choices that stand side by side. */
export function RadioButton({ radioText, isSelected, onPress }: RadioButtonProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.choice,
        baseStyles.bgUI8,
        { borderColor: isSelected ? colors.primary : colors.ui5 },
        remoteConfig.getBoolean('short_order_form') && styles.centred,
        pressed && styles.pressed,
      ]}
    >
      <RadioMark selected={isSelected} line={2} />
      <AppText weight={isSelected ? 'semibold' : 'regular'} style={styles.text}>
        {radioText}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexGrow: 1,
    flexBasis: 130,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  centred: { justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { flexShrink: 1 },
});
