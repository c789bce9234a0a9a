import { StyleSheet, View } from 'react-native';
import { fileSize } from '@/core/files/fileSize';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

interface StorageSizeBlockProps {
  name: string;
  /** Bytes. */
  size: number;
  color?: string;
}

/** How much of the disk something takes. */
export function StorageSizeBlock({ name, size, color }: StorageSizeBlockProps) {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.dot,
          { backgroundColor: color ?? themeColors.white, borderColor: color ?? colors.ui4 },
        ]}
      />
      <AppText>
        {name}{' '}
        <AppText weight="semibold">
          {'- '}
          {fileSize(size)}
        </AppText>
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: StyleSheet.hairlineWidth },
});
