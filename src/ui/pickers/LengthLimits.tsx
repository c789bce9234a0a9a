import { StyleSheet, Text, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

interface LengthLimitsProps {
  length: number;
  min: number;
  max: number;
  isWrong: boolean;
}

/** How long a text is and may be. */
export function LengthLimits({ length, min, max, isWrong }: LengthLimitsProps) {
  const { txtStyles } = useThemeStyles();
  const look = [txtStyles.fs14Regular, isWrong ? txtStyles.txtRed : txtStyles.txtUI3];
  return (
    <View style={styles.row}>
      <Text style={look}>{min > 0 && `Min: ${min} symbols`}</Text>
      <Text style={look}>{max > 0 && max < Infinity && `${length} / ${max}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 25, flexDirection: 'row', justifyContent: 'space-between' },
});
