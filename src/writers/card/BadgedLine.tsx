import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

export interface BadgedLineProps {
  glyph: LucideIcon;
  color: 'danger' | 'warning' | 'success' | 'ui2';
  text: string;
  /** A smaller second line. */
  detail?: string;
}

/** One fact, with an icon in a round badge. */
export function BadgedLine({ glyph: Glyph, color, text, detail }: BadgedLineProps) {
  const { colors } = useThemeStyles();
  return (
    <View accessible style={styles.row}>
      <View style={[styles.badge, { backgroundColor: `${colors[color]}26` }]}>
        <Glyph size={14} strokeWidth={2} color={colors[color]} />
      </View>
      <View style={styles.texts}>
        <AppText>{text}</AppText>
        {Boolean(detail) && (
          <AppText size={12} tone="second">
            {detail}
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, minHeight: 24, justifyContent: 'center' },
});
