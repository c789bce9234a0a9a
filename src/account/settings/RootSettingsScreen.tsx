import Moon from 'lucide-react-native/icons/moon';
import { ScrollView, StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';
import { MenuRow } from '../MenuRow';
import { SwitchRow } from './SwitchRow';
import { useDarkMode } from './useDarkMode';

/** The menu of all settings. */
export default function RootSettingsScreen() {
  const { baseStyles, colors } = useThemeStyles();
  const { isThemeDark, toggle } = useDarkMode();
  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      <MenuRow
        withoutBorderTop
        imageName="user"
        name={translate('TOOLBAR.GENERAL_INFORMATION')}
        press={() => navigate('ContactsScreen')}
      />
      <MenuRow
        imageName="lock"
        name={translate('TOOLBAR.SIGN_IN_SETTINGS')}
        press={() => navigate('SettingsScreen')}
      />
      <MenuRow
        imageName="bell"
        name={translate('TABS.NOTIFICATIONS_SETTINGS')}
        press={() => navigate('NotificationSettingsScreen')}
      />
      <MenuRow
        imageName="hdd"
        name={translate('TOOLBAR.STORAGE')}
        press={() => navigate('StorageSettingsScreen')}
      />
      <SwitchRow
        tabIcon={<Moon size={20} strokeWidth={1.5} color={colors.ui2} />}
        leftSideText={translate('TOOLBAR.DARK_MODE')}
        switchValue={isThemeDark}
        onValueChangeSwitch={toggle}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 16 } });
