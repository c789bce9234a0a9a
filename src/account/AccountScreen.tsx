import BookOpen from 'lucide-react-native/icons/book-open';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import File from 'lucide-react-native/icons/file';
import LogOut from 'lucide-react-native/icons/log-out';
import type { LucideIcon } from 'lucide-react-native';
import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import { signOut } from '@/core/signOut';
import { translate } from '@/core/texts';
import { buildNumber, appVersion } from '@/platform/device';
import { remoteConfig } from '@/platform/remoteConfig';
import { useThemeStyles } from '@/ui/theme';

interface MenuRowProps {
  icon: LucideIcon;
  name: string;
  onPress: () => void;
  busy?: boolean;
}

function MenuRow({ icon: Icon, name, onPress, busy = false }: MenuRowProps) {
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
      {busy ? <ActivityIndicator /> : <ChevronRight size={20} strokeWidth={1.5} color={colors.ui2} />}
    </Pressable>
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
      {isExecutor && (
        <>
          <MenuRow
            icon={BookOpen}
            name={translate('SIDEBAR.MY_APPLICATION')}
            onPress={() => navigate('ApplicationScreen')}
          />
          {!isAppCut && (
            <MenuRow
              icon={File}
              name={translate('SIDEBAR.RULES')}
              onPress={() => navigate('RulesTipsScreen')}
            />
          )}
        </>
      )}
      <MenuRow icon={LogOut} name={translate('SIDEBAR.LOGOUT')} onPress={logout} busy={leaving} />
      <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2, txtStyles.txtCenter, styles.version]}>
        Version: {appVersion} ({buildNumber})
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 1 },
  row: { minHeight: 52, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  version: { marginTop: 16 },
});
