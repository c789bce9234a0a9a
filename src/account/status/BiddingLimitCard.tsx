import Flag from 'lucide-react-native/icons/flag';
import { StyleSheet, View } from 'react-native';
import type { BiddingLimit, User, UserState } from '@/core/records/user';
import { translate } from '@/core/texts';
import { InfoCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

const BADGES: Partial<Record<UserState, 'badgeYellow' | 'badgeRed'>> = {
  suspended: 'badgeYellow',
  unverified: 'badgeRed',
};

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

interface BiddingLimitCardProps {
  user: User;
  limit?: BiddingLimit | null;
  /** Shows that there is more to read about it. */
  showCircle?: boolean;
}

/** How the account stands, and how many bids a writer has left. */
export function BiddingLimitCard({ user, limit, showCircle = true }: BiddingLimitCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { state, probation } = user;
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.row}>
        <AppText style={styles.name}>{translate('PROFILE_VIEW.ACCOUNT_STATUS')}:</AppText>
        {showCircle && <InfoCircleIcon size={18} color={colors.ui2} />}
        <View style={[baseStyles.badge, baseStyles[BADGES[state] ?? 'badgeGreen']]}>
          <AppText tone="white">{capital(state)}</AppText>
        </View>
        {probation?.is_probation && (
          <View
            role="img"
            aria-label="On probation"
            style={[baseStyles.badge, baseStyles.badgeFavoritePrimary, styles.flag]}
          >
            <Flag size={14} color={themeColors.white} />
          </View>
        )}
      </View>
      {limit && (
        <View style={styles.row}>
          <AppText style={styles.name}>{translate('PROFILE_VIEW.BIDDING_LIMIT')}:</AppText>
          <AppText weight="semibold">
            {limit.bids_created}/{limit.bids_limit}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  flag: { alignSelf: 'stretch' },
});
