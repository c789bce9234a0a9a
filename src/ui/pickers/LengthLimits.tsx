import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';

interface LengthLimitsProps {
  length: number;
  min: number;
  max: number;
  isWrong: boolean;
}

/** How long a text is and may be. */
export function LengthLimits({ length, min, max, isWrong }: LengthLimitsProps) {
  return (
    <View style={styles.row}>
      <AppText tone={isWrong ? 'danger' : 'second'}>{min > 0 && `Min: ${min} symbols`}</AppText>
      <AppText tone={isWrong ? 'danger' : 'second'}>
        {max > 0 && max < Infinity && `${length} / ${max}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 25, flexDirection: 'row', justifyContent: 'space-between' },
});
