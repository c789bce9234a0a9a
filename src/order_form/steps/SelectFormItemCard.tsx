import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import type { DirectoryEntry, Language } from '@/core/records/directory';
import { Pressable } from '@/ui/button/Pressable';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { DeadlinePreset } from '../model/deadlinePresets';

interface SelectFormItemCardProps {
  data: DirectoryEntry | DeadlinePreset;
  /** The value of an entry, the title of a subject, or a deadline. */
  selected?: number | string | Date | null;
  selectPress?: (entry: DirectoryEntry) => void;
  changeDeadline?: (deadline: Date) => void;
}

const isPreset = (data: SelectFormItemCardProps['data']): data is DeadlinePreset =>
  'description' in data;

function isChosen({ data, selected }: SelectFormItemCardProps) {
  if (selected === null || selected === undefined) return false;
  if (isPreset(data)) return dayjs(selected).isSame(data.value, 'second');
  return selected === (typeof selected === 'number' ? data.value : data.title);
}

/** One value to pick with a tap. */
export function SelectFormItemCard(props: SelectFormItemCardProps) {
  const { data, selectPress, changeDeadline } = props;
  const { baseStyles } = useThemeStyles();
  const chosen = isChosen(props);
  const look = chosen
    ? [baseStyles.buttonBlue, baseStyles.brUIPrimary]
    : [baseStyles.bgUI6, baseStyles.brUI5];
  const { country } = data as Language;
  return (
    <Pressable
      role="radio"
      aria-checked={chosen}
      onPress={() => (isPreset(data) ? changeDeadline?.(data.value) : selectPress?.(data))}
      style={({ pressed }) => [styles.chip, look, pressed && styles.pressed]}
    >
      {country && <CountryFlag code={country.toLowerCase()} size={14} />}
      <AppText tone={chosen ? 'onButton' : 'main'}>{data.title}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
  },
  pressed: { opacity: 0.6 },
});
