import Flag from 'lucide-react-native/icons/flag';
import { StyleSheet, View } from 'react-native';
import type { BiddingLimit, User, UserState } from '@/core/records/user';
import { translate } from '@/core/texts';
import { InfoCircleIcon } from '@/ui/icons';
import { StateBadge } from '@/ui/StateBadge';
import { AppText } from '@/ui/text/AppText';
import { capitalized } from '@/ui/text/capitalized';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** For a state of an account, the state of an application whose badge has the right color. */
const BADGES: Partial<Record<UserState, string>> = {
  suspended: 'updated',
  unverified: 'declined',
};

interface BiddingLimitCardProps {
  user: User;
  limit?: BiddingLimit | null;
  /** Shows an info icon, where a press explains more. */
  showCircle?: boolean;
}

/** The state of the account, and how many of the allowed bids a writer has used. */
export function BiddingLimitCard({ user, limit, showCircle = true }: BiddingLimitCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { state, probation } = user;
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.row}>
        <AppText style={styles.name}>{translate('PROFILE_VIEW.ACCOUNT_STATUS')}:</AppText>
        {showCircle && <InfoCircleIcon size={18} color={colors.ui2} />}
        <StateBadge state={BADGES[state] ?? 'approved'} title={capitalized(state)} />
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
