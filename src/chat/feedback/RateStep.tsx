import EyeClosed from 'lucide-react-native/icons/eye-closed';
import { StyleSheet, View } from 'react-native';
import type { CrmChat } from '@/core/records/chat';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { emojis } from '@/writers/profile/emojis';
import { EmojiButton } from './EmojiButton';

const PRIVATE = "Your answer won't be visible to the writer";

interface RateStepProps {
  crmChat?: CrmChat | null;
  /** The rate that is being sent. */
  sending?: number;
  selectRate: (value: number) => void;
}

/** Asks how the chat is going. */
export function RateStep({ crmChat, sending, selectRate }: RateStepProps) {
  const { baseStyles, colors } = useThemeStyles();
  const marked = sending ?? crmChat?.user_rate_info?.rate;
  return (
    <View style={styles.step}>
      <AppText heading size={16} weight="semibold" center style={styles.title}>
        What is your current communication experience with this writer?
      </AppText>
      <View style={styles.faces}>
        {emojis.map((mark) => (
          <EmojiButton
            key={mark.value}
            {...mark}
            isSelected={mark.value === marked}
            disabled={sending !== undefined}
            onPress={selectRate}
          />
        ))}
      </View>
      <View style={[styles.foot, baseStyles.borderTopUI6]}>
        <EyeClosed size={16} color={colors.ui2} />
        <AppText size={12} tone="second" style={styles.hint}>
          {PRIVATE}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  title: { paddingHorizontal: 16 },
  faces: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 60,
    paddingHorizontal: 16,
  },
  hint: { flexShrink: 1 },
});
