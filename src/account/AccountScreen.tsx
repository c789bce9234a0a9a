import BookOpen from 'lucide-react-native/icons/book-open';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import File from 'lucide-react-native/icons/file';
import Landmark from 'lucide-react-native/icons/landmark';
import LogOut from 'lucide-react-native/icons/log-out';
import UserRound from 'lucide-react-native/icons/user-round';
import type { LucideIcon } from 'lucide-react-native';
import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Auth } from '@/core/auth';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { signOut } from '@/core/signOut';
import { translate } from '@/core/texts';
import { buildNumber, appVersion } from '@/platform/device';
import { remoteConfig } from '@/platform/remoteConfig';
import { Avatar } from '@/ui/avatar/Avatar';
import { useThemeStyles } from '@/ui/theme';

interface MenuRowProps {
  icon: LucideIcon;
  name: string;
  onPress: () => void;
  /** Acts at once and leads to no further screen. */
  acts?: boolean;
  busy?: boolean;
}

function MenuRow({ icon: Icon, name, onPress, acts = false, busy = false }: MenuRowProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={busy}
      disabled={busy}
      onPress={onPress}
      style={({ pressed }) => [styles.row, baseStyles.bgUI7, pressed && baseStyles.bgUI8]}
    >
      <Icon size={20} strokeWidth={1.5} color={colors.ui2} />
      <Text style={[txtStyles.fs16Regular, txtStyles.txtUI1, styles.name]}>{name}</Text>
      {busy && <ActivityIndicator color={colors.primary} />}
      {!acts && <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />}
    </Pressable>
  );
}

function WhoIsSignedIn() {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { user } = useUser();
  if (!user) return null;
  return (
    <View style={[styles.row, styles.card, baseStyles.bgUI7]}>
      <Avatar size={48} name={user.email} />
      <View style={styles.name}>
        <Text numberOfLines={1} style={[txtStyles.fs16SemiBold, txtStyles.txtUI1]}>
          {user.email}
        </Text>
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, styles.role]}>{user.role}</Text>
      </View>
    </View>
  );
}

/** The first screen of the Account tab. */
export default function AccountScreen() {
  const { baseStyles, txtStyles } = useThemeStyles();
  const [isExecutor] = useState(() => Auth.isExecutor);
  const [isAppCut] = useState(() => remoteConfig.getBoolean('app_cut'));
  const [leaving, setLeaving] = useState(false);

  const logout = () => {
    setLeaving(true);
    void signOut().finally(() => setLeaving(false));
  };

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      <WhoIsSignedIn />
      {isExecutor && (
        <View style={styles.group}>
          <MenuRow
            icon={UserRound}
            name={translate('PROFILE')}
            onPress={() => navigate('ProfileWriterScreen', { type: 'profile' })}
          />
          <MenuRow
            icon={BookOpen}
            name={translate('SIDEBAR.MY_APPLICATION')}
            onPress={() => navigate('ApplicationScreen')}
          />
          <MenuRow
            icon={Landmark}
            name={translate('ADD_FUNDS.PAYMENT_ACCOUNTS')}
            onPress={() => navigate('PaymentAccountList')}
          />
          {!isAppCut && (
            <MenuRow
              icon={File}
              name={translate('SIDEBAR.RULES')}
              onPress={() => navigate('RulesTipsScreen')}
            />
          )}
        </View>
      )}
      <MenuRow
        acts
        icon={LogOut}
        name={translate('SIDEBAR.LOGOUT')}
        onPress={logout}
        busy={leaving}
      />
      <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        Version: {appVersion} ({buildNumber})
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 16 },
  group: { gap: 1 },
  row: {
    minHeight: 52,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  card: { paddingVertical: 16 },
  name: { flex: 1 },
  role: { textTransform: 'capitalize' },
});
