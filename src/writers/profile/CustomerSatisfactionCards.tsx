import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomerSatisfaction } from '@/core/records/account';
import { translate } from '@/core/texts';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { emojisValue } from './emojis';
import { WriterChatInfo } from './WriterChatInfo';
import { WriterChatRate } from './WriterChatRate';

/** How the writer's chats were rated, and the reasons that customers gave. */
export function CustomerSatisfactionCards({
  satisfaction,
}: {
  satisfaction: Partial<CustomerSatisfaction>;
}) {
  const { baseStyles } = useThemeStyles();
  const reasons = useRef<SheetHandle>(null);
  const stats = satisfaction.chats_rate_stats;
  const reasonsGiven = stats?.workstream_reasons_stats ?? [];
  const openReasons = () => reasons.current?.present();
  return (
    <>
      <WriterChatRate customer_satisfaction={satisfaction} emojis={emojisValue} />
      <View style={[styles.card, baseStyles.bgUI7]}>
        <WriterChatInfo
          title="Bidding"
          value={stats?.average_biding}
          reviewsNum={stats?.bidding_num}
          emojis={emojisValue}
          onClick={openReasons}
        />
        <WriterChatInfo
          title="Workstream"
          value={stats?.average_workstream}
          reviewsNum={stats?.workstream_num}
          emojis={emojisValue}
          onClick={openReasons}
        />
      </View>
      <AppBottomSheet bottomSheetRef={reasons}>
        <View style={styles.reasons}>
          {reasonsGiven.length === 0 && (
            <AppText tone="second">{translate('WRITER.NOTHING_HERE')}</AppText>
          )}
          {reasonsGiven.map(({ percent, description }) => (
            <View key={description} style={styles.reason}>
              <AppText weight="semibold" style={styles.percent}>
                {percent}%
              </AppText>
              <AppText style={styles.description}>{description}</AppText>
            </View>
          ))}
        </View>
      </AppBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16, borderRadius: 12 },
  reasons: { paddingHorizontal: 16, paddingVertical: 8, gap: 8 },
  reason: { flexDirection: 'row', gap: 8 },
  percent: { flex: 1.5 },
  description: { flex: 11.5 },
});
