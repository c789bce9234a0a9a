import { StyleSheet, View } from 'react-native';
import { AppText, type AppTextProps } from './AppText';

/** A line of a list; what does not fit goes on beside its bullet. */
export function BulletPoint({
  children,
  ...look
}: Pick<AppTextProps, 'size' | 'tone' | 'children'>) {
  return (
    <View style={styles.line}>
      <AppText {...look}>•</AppText>
      <AppText {...look} style={styles.text}>
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  text: { flex: 1 },
});
