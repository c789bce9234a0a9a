import { StyleSheet, View } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { useThemeStyles } from '@/ui/theme';
import { ScreenFailed } from './ScreenFailed';

/**
 * Stands in the place of a stack when a header broke while it was drawn: no page's own guard holds
 * that. The button leads to the page before.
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
