import Cog from 'lucide-react-native/icons/cog';
import { StyleSheet, Text } from 'react-native';
import { showAlert } from '@/platform/alert';
import { Pressable } from '@/ui/button/Pressable';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { openApp, storeName } from './store';

async function update() {
  try {
    await openApp();
  } catch {
    showAlert(`Error opening ${storeName}`, `Go manually to the ${storeName} and update the app`, [
      { text: 'Got It' },
    ]);
  }
}

/** A strip above the tab bar for versions that are no longer the newest. */
export function AppUpdate() {
  const { txtStyles } = useThemeStyles();
  return (
    <Pressable accessibilityRole="button" onPress={update} style={styles.strip}>
      <Cog size={20} color={themeColors.white} />
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUIWhite]}>
        App version is old.{' '}
        <Text style={[txtStyles.fs14SemiBold, styles.white]}>Click to update</Text>
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 35,
    padding: 5,
    gap: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors.IN_PROGRESS,
  },
  white: { color: themeColors.white },
});
