import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { lastSeen } from '@/core/profile/lastSeen';
import { translate } from '@/core/texts';
import { Avatar } from '@/ui/avatar/Avatar';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { CountryAndTime } from './CountryAndTime';

const PICTURE = 50;

interface Person {
  nickname: string;
  avatar: string | null;
  is_online?: boolean;
  is_online_date_modified?: string | null;
  country?: string | null;
  timezone?: string | null;
}

interface AccountCardProps {
  /** Missing until the server has said who it is. */
  profile?: Person | null;
  /** The person is a writer; the card shows when they were last online. */
  writer?: boolean;
  /** The user's own card, which opens their public profile. */
  profileScreen?: boolean;
  emitPress: () => void;
}

/** A person in one row: the user, or the other side of an order. */
export function AccountCard({
  profile,
  writer = false,
  profileScreen = false,
  emitPress,
}: AccountCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { isWriter } = useUser();
  const isOnline = writer && profile?.is_online === true;
  const seen = profile ? lastSeen(profile.is_online_date_modified) : '';
  const standing = isOnline ? translate('WRITERS.ONLINE_NOW') : seen;
  const other = writer ? standing : translate('ORDER_WITH_CONTACT.Customer');
  return (
    <PressableScale
      disabled={!profile}
      handlePress={emitPress}
      style={[styles.card, profileScreen ? styles.row : styles.curved, baseStyles.bgUI7]}
    >
      {profileScreen && !profile ? (
        <ActivityIndicator color={colors.primary} style={styles.picture} />
      ) : (
        <Avatar
          size={PICTURE}
          source={profile?.avatar}
          updateSrc
          name={profile?.nickname}
          online={isOnline}
        />
      )}
      <View style={styles.person}>
        <View style={styles.who}>
          <AppText size={16} weight="semibold" lines={1}>
            {profile?.nickname}
          </AppText>
          <AppText size={12} tone={isOnline ? 'success' : 'second'} lines={1}>
            {profileScreen ? translate('SIDEBAR.PUBLIC_PROFILE') : other}
          </AppText>
        </View>
        {isWriter && !profileScreen && profile?.country && (
          <CountryAndTime country={profile.country} zone={profile.timezone} />
        )}
      </View>
      <ChevronRight size={20} color={colors.ui2} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  row: { paddingHorizontal: 16 },
  picture: { width: PICTURE, height: PICTURE },
  curved: { borderRadius: 12 },
  // The flag and the time go below a long name.
  person: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  who: { flexGrow: 1, maxWidth: '100%', gap: 2 },
});
