import { StyleSheet, Text, View } from 'react-native';
import type { CustomerSatisfaction } from '@/core/records/account';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { emojisValue } from './emojis';

const BEST = 5;

interface WriterChatRateProps {
  customer_satisfaction: Partial<CustomerSatisfaction>;
  emojis: typeof emojisValue;
}

/** How customers rate the writer's chats on the whole. */
export function WriterChatRate({ customer_satisfaction, emojis }: WriterChatRateProps) {
  const { baseStyles, colors } = useThemeStyles();
  // The average of no ratings is 0.
  const rate = customer_satisfaction.chats_rate_stats?.average_feedback || undefined;
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <ProgressRing
        value={(rate ?? 0) / BEST}
        size={68}
        strokeWidth={6}
        color={rate === BEST ? colors.success : colors.primary}
      >
        <Text allowFontScaling={false} style={styles.face}>
          {emojis(rate)}
        </Text>
      </ProgressRing>
      <View>
        <AppText tone="second">Chat rate:</AppText>
        <AppText size={16} weight="semibold">
          {rate ? `${rate} (${emojis(rate, false)})` : 'Not rated yet'}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, borderRadius: 12 },
  face: { fontSize: 32, lineHeight: 40 },
});
