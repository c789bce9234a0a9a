import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { StyleSheet, View } from 'react-native';
import type { WriterApplication } from '@/core/records/application';
import { AppText } from '@/ui/text/AppText';
import { themeColors } from '@/ui/theme';

const ARROW_SIZE = 10;

/** The applicant's rating and how it has changed; what is 0 is left out. */
export function ApplicationRating({ rating }: Pick<WriterApplication, 'rating'>) {
  // A server may leave it out until there is one, or send its figures as texts.
  const current = Number(rating?.current ?? 0);
  const delta = Number(rating?.delta ?? 0);
  if (current === 0 && delta === 0) return null;
  return (
    <View style={styles.row}>
      {current !== 0 && <AppText weight="semibold">Rating: {current}</AppText>}
      {delta !== 0 && (
        <View style={styles.change}>
          <ArrowUp size={ARROW_SIZE} strokeWidth={3} color={themeColors.hire} />
          <AppText size={12} tone="second">
            {delta} since last visit
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
