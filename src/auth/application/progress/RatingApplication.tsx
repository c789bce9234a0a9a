import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { StyleSheet, Text, View } from 'react-native';
import type { WriterApplication } from '@/core/records/application';
import { themeColors, useThemeStyles } from '@/ui/theme';

const ARROW_SIZE = 10;

/** The applicant's rating and how it has changed; what is 0 is left out. */
export function RatingApplication({ rating }: Pick<WriterApplication, 'rating'>) {
  const { txtStyles } = useThemeStyles();
  const { current, delta } = rating;
  return (
    <View style={styles.row}>
      {current !== 0 && (
        <Text style={[txtStyles.fs14SemiBold, txtStyles.txtUI1]}>Rating: {current}</Text>
      )}
      {delta !== 0 && (
        <View style={styles.change}>
          <ArrowUp size={ARROW_SIZE} strokeWidth={3} color={themeColors.hire} />
          <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>{delta} since last visit</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
