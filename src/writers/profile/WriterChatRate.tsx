import { StyleSheet, Text, View } from 'react-native';
import type { CustomerSatisfaction } from '@/core/records/account';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { useThemeStyles } from '@/ui/theme';
import type { emojisValue } from './emojis';

const BEST = 5;

interface WriterChatRateProps {
  customer_satisfaction: Partial<CustomerSatisfaction>;
  emojis: typeof emojisValue;
}

/** How customers rate the writer's chats on the whole. */
export function WriterChatRate({ customer_satisfaction, emojis }: WriterChatRateProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const rate = customer_satisfaction.chats_rate_stats?.average_feedback;
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <ProgressRing
        value={(rate ?? 0) / BEST}
        size={68}
        strokeWidth={6}
        color={rate === BEST ? colors.success : colors.primary}
      >
        <Text style={styles.face}>{emojis(rate)}</Text>
      </ProgressRing>
      <View>
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2]}>Chat rate:</Text>
        <Text style={[txtStyles.fs16SemiBold, txtStyles.txtUI1]}>
          {rate} ({emojis(rate, false)})
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, borderRadius: 12 },
  face: { fontSize: 32, lineHeight: 40 },
});
