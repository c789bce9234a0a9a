import Ban from 'lucide-react-native/icons/ban';
import Flame from 'lucide-react-native/icons/flame';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

const SIZE = 16;

interface WriterBadgesProps {
  writer: PublicProfile;
  /** Shows a star for favorites, where no button does. */
  showStar: boolean;
}

/** What sets a writer apart, beside the nickname. */
export function WriterBadges({ writer, showStar }: WriterBadgesProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { is_favourite: isFavourite, is_blocked: isBlocked, score } = writer;
  const hasBadge = Boolean(score) || isBlocked;
  return (
    <View style={styles.row}>
      {isFavourite && showStar && (
        <Star
          size={SIZE}
          color={colors.primary}
          fill={colors.primary}
          accessibilityLabel={translate('WRITER_CASE.FAVOURITE')}
        />
      )}
      {!showStar && hasBadge && (isFavourite || isBlocked) && (
        <View style={[styles.divider, baseStyles.bgUI6]} />
      )}
      {Boolean(score) && <Flame size={SIZE} color={colors.warning} fill={`${colors.warning}40`} />}
      {isBlocked && (
        <Ban
          size={SIZE}
          color={colors.danger}
          accessibilityLabel={translate('WRITER_CASE.BLOCKED')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  divider: { width: 1, height: 12, marginEnd: 2 },
});
