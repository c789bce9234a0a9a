import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { openDialogs } from './openDialogs';

/** Holds the pages above which dialogs rise: screen readers pass them over while one is open. */
export function PageBehind({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(openDialogs.subscribe, openDialogs.count) > 0;
  return (
    // A view that came and went with the dialogs would build the pages anew.
    <View collapsable={false} aria-hidden={isCovered} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
