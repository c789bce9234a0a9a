import { StyleSheet, View } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { useThemeStyles } from '@/ui/theme';
import { ScreenFailed } from './ScreenFailed';

/**
 * Shown in place of a whole stack when a header could not be drawn, because the guards inside the
 * pages do not cover headers. The button goes back to the screen before.
 */
export function HeaderFailed({ retry }: { retry: () => void }) {
  const { baseStyles } = useThemeStyles();
  const leave = () => {
    retry();
    if (navigationRef.canGoBack()) navigationRef.goBack();
  };
  return (
    <View style={[styles.page, baseStyles.background]}>
      <ScreenFailed retry={leave} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
