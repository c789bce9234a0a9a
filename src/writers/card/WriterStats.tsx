import { useFeatureIsOn } from '@growthbook/growthbook-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PublicProfile } from '@/core/records/account';
import { RatingComponent } from '@/ui/rating/RatingComponent';
import { useThemeStyles } from '@/ui/theme';
import { formatReviewCount } from './formatReviewCount';

function Figure({ label, children }: { label: string; children: ReactNode }) {
  const { txtStyles } = useThemeStyles();
  return (
    <View accessible style={styles.figure}>
      {children}
      <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>{label}</Text>
    </View>
  );
}

/** The writer's figures in one row, and the subject in which the writer is most at home. */
export function WriterStats({ writer }: { writer: PublicProfile }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const showsSubject = useFeatureIsOn('bid_card_subject');
  const { stats = {} } = writer;
  const { count = 0, subject_name = '' } = stats.category_completed ?? {};
  const number = [txtStyles.fs14SemiBold, txtStyles.txtUI1];
  return (
    <>
      <View style={[styles.row, baseStyles.bgUI8]}>
        <Figure label={`${formatReviewCount(stats.reviews)} Reviews`}>
          <View style={styles.rating}>
            <Text style={number}>{(stats.rating ?? 0).toFixed(1)}</Text>
            <RatingComponent singleStar showTxt={false} starSize={14} />
          </View>
        </Figure>
        <View style={[styles.divider, baseStyles.bgUI6]} />
        <Figure label="Orders">
          <Text style={number}>{formatReviewCount(stats.orders_completed_total)}</Text>
        </Figure>
        <View style={[styles.divider, baseStyles.bgUI6]} />
        <Figure label="Success">
          <Text style={number}>{stats.orders_completed_percent ?? 0}%</Text>
        </Figure>
      </View>
      {showsSubject && count > 0 && (
        <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>
          Completed{' '}
          <Text style={[txtStyles.fs12SemiBold, txtStyles.txtUI1]}>
            {count} {subject_name.toLowerCase()}
          </Text>{' '}
          projects.
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  figure: { flex: 1, alignItems: 'center' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  divider: { width: 1, height: 24 },
});
