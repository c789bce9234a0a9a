import dayjs from 'dayjs';
import Calendar from 'lucide-react-native/icons/calendar';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Clock from 'lucide-react-native/icons/clock';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet } from 'react-native';
import type { DirectoryEntry } from '@/core/records/directory';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormStep } from '../model/orderFormStep';

interface SelectorTabProps {
  item: Pick<OrderFormStep, 'selectorTitle' | 'subject'>;
  selected?: DirectoryEntry | Date | string | null;
  subject?: boolean;
  /** One of the two boxes of a deadline: its date, or with `timeIcon` its time. */
  deadline?: boolean;
  timeIcon?: boolean;
  /** What the choice is about, when no heading says it. */
  label?: string;
  onPress: () => void;
}

function textOf({ item, selected, subject, deadline, timeIcon }: SelectorTabProps) {
  if (subject) return item.subject?.value;
  if (!selected) return undefined;
  if (deadline) return dayjs(selected as Date | string).format(timeIcon ? 'h:mm A' : 'ddd, MMM D');
  return typeof selected === 'string' ? selected : (selected as DirectoryEntry).title;
}

/** Shows what a step holds and opens what it is picked from. */
export function SelectorTab(props: SelectorTabProps) {
  const { item, subject = false, deadline = false, timeIcon = false, onPress } = props;
  const label = deadline ? (timeIcon ? 'Time' : 'Date') : props.label;
  const { baseStyles, colors } = useThemeStyles();
  const chosen = textOf(props);
  const text = chosen || item.selectorTitle;
  const icon = { size: 18, strokeWidth: 1.5, color: colors.ui2 };
  const End = deadline ? (timeIcon ? Clock : Calendar) : ChevronDown;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label ? `${label}, ${text}` : text}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        chosen ? baseStyles.bgUI8 : baseStyles.bgInput,
        baseStyles.brUI5,
        deadline && baseStyles.width48,
        pressed && styles.pressed,
      ]}
    >
      {subject && <Search {...icon} />}
      <AppText
        size={deadline ? 14 : 16}
        tone={chosen ? 'main' : 'second'}
        lines={1}
        style={styles.text}
      >
        {text}
      </AppText>
      {!subject && <End {...icon} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  text: { flex: 1 },
});
