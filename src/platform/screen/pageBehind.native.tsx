import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { openDialogs } from './openDialogs';

/** Contains the pages. Screen readers skip them while a dialog is open above them. */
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
