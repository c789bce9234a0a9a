import { useFeatureIsOn } from '@growthbook/growthbook-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PublicProfile } from '@/core/records/account';
import { CompactRating } from '@/ui/rating/CompactRating';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { formatReviewCount } from './formatReviewCount';

interface FigureProps {
  label: string;
  /** Its label is longer than those of the others. */
  isWide?: boolean;
  children: ReactNode;
}

function Figure({ label, isWide = false, children }: FigureProps) {
  return (
    <View accessible style={[styles.figure, isWide && styles.wide]}>
      {children}
      <AppText size={12} tone="second">
        {label}
      </AppText>
    </View>
  );
}

/** The writer's figures in one row, and the subject with the most orders. */
export function WriterFigures({ writer }: { writer: PublicProfile }) {
  const { baseStyles } = useThemeStyles();
  const showsSubject = useFeatureIsOn('bid_card_subject');
  const stats = writer.stats ?? {};
  const { count = 0, subject_name = '' } = stats.category_completed ?? {};
  return (
    <>
      <View style={[styles.row, baseStyles.bgUI8]}>
        <Figure isWide label={`${formatReviewCount(stats.reviews)} Reviews`}>
          <View style={styles.rating}>
            <AppText weight="semibold">{Number(stats.rating ?? 0).toFixed(1)}</AppText>
            <CompactRating singleStar showTxt={false} starSize={14} />
          </View>
        </Figure>
        <View style={[styles.divider, baseStyles.bgUI6]} />
        <Figure label="Orders">
          <AppText weight="semibold">{formatReviewCount(stats.orders_completed_total)}</AppText>
        </Figure>
        <View style={[styles.divider, baseStyles.bgUI6]} />
        <Figure label="Success">
          <AppText weight="semibold">{stats.orders_completed_percent ?? 0}%</AppText>
        </Figure>
      </View>
      {showsSubject && count > 0 && (
        <AppText size={12} tone="second">
          Completed{' '}
          <AppText size={12} weight="semibold">
            {count} {subject_name?.toLowerCase()}
          </AppText>{' '}
          projects.
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  figure: { flex: 1, alignItems: 'center' },
  wide: { flex: 1.3 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  divider: { width: 1, height: 24 },
});
