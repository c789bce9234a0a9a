import Ban from 'lucide-react-native/icons/ban';
import Flame from 'lucide-react-native/icons/flame';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

const SIZE = 16;

/** What sets a writer apart, beside the nickname. */
export function WriterBadges({ writer }: { writer: PublicProfile }) {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.row}>
      {writer.is_favourite && (
        <Star
          size={SIZE}
          color={colors.primary}
          fill={colors.primary}
          accessibilityLabel={translate('WRITER_CASE.FAVOURITE')}
        />
      )}
      {Boolean(writer.score) && (
        <Flame size={SIZE} color={colors.warning} fill={`${colors.warning}40`} />
      )}
      {writer.is_blocked && (
        <Ban
          size={SIZE}
          color={colors.danger}
          accessibilityLabel={translate('WRITER_CASE.BLOCKED')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
