import { StyleSheet, View } from 'react-native';
import { appEvents } from '@/core/live/appEvents';
import { useSubscription } from '@/core/live/useSubscription';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { Avatar } from '@/ui/avatar/Avatar';
import type { PickedPhoto } from '@/ui/avatar/changePicture';
import { DividedRow } from '@/ui/DividedRow';
import { useRecord } from '@/ui/reading/useRecord';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { MemberSince } from './MemberSince';

/** What is known of a customer before the profile is read. */
export type KnownCustomer = Pick<PublicProfile, 'id' | 'nickname' | 'avatar' | 'member_since'>;

interface CustomerProfileCardProps {
  account: KnownCustomer;
  /** The signed-in user's own profile, which can be changed meanwhile. */
  isOwn: boolean;
}

/** A customer as writers see them. */
export function CustomerProfileCard({ account, isOwn }: CustomerProfileCardProps) {
  const { baseStyles } = useThemeStyles();
  const profile = useRecord<KnownCustomer & Pick<PublicProfile, 'stats'>>(
    () => Profile.getProfile(account.id),
    { known: account, reloadOn: isOwn ? ['profileUpdate'] : [], isQuiet: true },
  );
  useSubscription<PickedPhoto | undefined>(
    (take) => appEvents.on('profile:avatar', take),
    (photo) => isOwn && profile.change({ avatar: photo?.path ?? null }),
  );

  const { avatar, nickname, stats, member_since } = { ...account, ...profile.record };
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.who}>
        <Avatar size={48} source={avatar} updateSrc name={nickname} />
        <View style={styles.name}>
          <AppText heading size={16} weight="semibold">
            {nickname}
          </AppText>
          <MemberSince date={member_since} />
        </View>
      </View>
      <DividedRow wraps>
        <Figure value={stats?.orders} name={translate('WRITER.ORDERS')} />
        <Figure value={stats?.acceptance_rate} unit="%" name={translate('PROFILE_VIEW.ACCEPTED')} />
        <Figure value={stats?.pay_rate} unit="%" name={translate('PROFILE_VIEW.PAY_RATE')} />
      </DividedRow>
    </View>
  );
}

interface FigureProps {
  /** Nothing until the profile is read. */
  value?: number;
  unit?: string;
  name: string;
}

function Figure({ value, unit = '', name }: FigureProps) {
  return (
    <AppText size={12} tone="second" style={styles.figure}>
      <AppText size={12} weight="semibold">
        {value === undefined ? '-' : `${value}${unit}`}
      </AppText>{' '}
      {name}
    </AppText>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, gap: 2 },
  figure: { textTransform: 'uppercase' },
});
