import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { accountDate } from '@/core/profile/accountDate';
import type { BiddingLimit, User } from '@/core/records/user';
import { translate } from '@/core/texts';
import { openMessenger } from '@/platform/messenger/messenger';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { BiddingLimitCard } from './BiddingLimitCard';

interface BiddingLimitSheetProps {
  user: User;
  limit?: BiddingLimit | null;
}

/** Explains what limits the account, and until when. */
export function BiddingLimitSheet({ user, limit }: BiddingLimitSheetProps) {
  const { probation, bidding_limit, role } = user;
  const recovery = bidding_limit && limit?.bids_next_recovery;
  return (
    <View style={styles.sheet}>
      <BiddingLimitCard user={user} limit={limit} showCircle={false} />
      {probation?.is_probation && (
        <View style={styles.fact}>
          <AppText tone="second">Probation due on:</AppText>
          <AppText weight="semibold">{accountDate(probation.probation_date)}</AppText>
        </View>
      )}
      {recovery && (
        <View style={styles.fact}>
          <AppText tone="second" center>
            To restore bids, you need to wait:
          </AppText>
          <AppText weight="semibold">{Constants.hoursAndMinutesFromNow(recovery)}</AppText>
        </View>
      )}
      {role === 'customer' && (
        <View style={styles.help}>
          <AppText center>Account suspended: limited functionality.</AppText>
          <AppText tone="second" center>
            Contact the help center for details
          </AppText>
          <Button
            size={48}
            color="green"
            txt={translate('SIDEBAR.HELP_CENTER')}
            pressed={() => void openMessenger()}
            extraStyles={styles.button}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingBottom: 16 },
  fact: { alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  help: { gap: 4, paddingHorizontal: 16 },
  button: { marginTop: 16 },
});
