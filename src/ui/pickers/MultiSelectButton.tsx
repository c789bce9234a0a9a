import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface MultiSelectButtonProps {
  title?: string;
  /** Stands in the field while nothing is chosen. */
  selectPlaceholder: string;
  /** The text of what is chosen. */
  value?: string;
  /** The chosen value itself; nothing is chosen while it is empty. */
  ident?: unknown;
  rightIcon: () => ReactNode;
  pressMulti: () => void;
}

/** A field whose value is chosen on another screen. */
export function MultiSelectButton({
  title,
  selectPlaceholder,
  value,
  ident,
  rightIcon,
  pressMulti,
}: MultiSelectButtonProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={styles.field}>
      {title && <AppText tone="second">{title}</AppText>}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[title, ident ? value : selectPlaceholder].filter(Boolean).join(', ')}
        onPress={pressMulti}
        style={({ pressed }) => [
          styles.box,
          baseStyles.br4,
          baseStyles.bgInput,
          pressed && styles.pressed,
        ]}
      >
        <AppText size={16} tone={ident ? 'main' : 'second'} lines={1} style={styles.text}>
          {ident ? value : selectPlaceholder}
        </AppText>
        <View style={styles.icon}>{rightIcon()}</View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
  },
  pressed: { opacity: 0.6 },
  text: { width: '90%' },
  icon: { width: '10%', alignItems: 'flex-end' },
});
