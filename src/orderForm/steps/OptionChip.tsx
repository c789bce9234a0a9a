import { StyleSheet } from 'react-native';
import type { Language } from '@/core/records/directory';
import { Pressable } from '@/ui/button/Pressable';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface OptionChipProps {
  /** A language shows its flag. */
  entry: { title: string } & Pick<Partial<Language>, 'country'>;
  isChosen: boolean;
  choose: () => void;
}

/** One value to pick with a tap. */
export function OptionChip({ entry, isChosen, choose }: OptionChipProps) {
  const { baseStyles } = useThemeStyles();
  const look = isChosen
    ? [baseStyles.buttonBlue, baseStyles.brUIPrimary]
    : [baseStyles.bgUI6, baseStyles.brUI5];
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={() => choose()}
      style={({ pressed }) => [styles.chip, look, pressed && styles.pressed]}
    >
      {entry.country && <CountryFlag code={entry.country.toLowerCase()} size={14} />}
      <AppText tone={isChosen ? 'onButton' : 'main'} style={styles.title}>
        {entry.title}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
  },
  title: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
