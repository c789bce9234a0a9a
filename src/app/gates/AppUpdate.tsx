import Cog from 'lucide-react-native/icons/cog';
import { StyleSheet } from 'react-native';
import { showAlert } from '@/platform/screen/alert';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { themeColors } from '@/ui/theme';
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

interface AppUpdateProps {
  /** The tab bar has a button that rises into the strip. */
  isOverButton: boolean;
}

/** A strip above the tab bar for versions that are no longer the newest. */
export function AppUpdate({ isOverButton }: AppUpdateProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => void update()}
      style={[styles.strip, isOverButton && styles.raised]}
    >
      <Cog size={20} color={themeColors.white} />
      <AppText tone="white">
        App version is old.{' '}
        <AppText weight="semibold" tone="inherit" style={styles.white}>
          Click to update
        </AppText>
      </AppText>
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
  raised: { paddingTop: 0, paddingBottom: 6 },
  white: { color: themeColors.white },
});
