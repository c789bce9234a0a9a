import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';

interface AttachButtonProps {
  pressed: () => void;
  /** Its icon. */
  children: ReactNode;
}

export const AttachButton = ({ pressed, children }: AttachButtonProps) => (
  <PressableScale accessibilityLabel="Attach files" handlePress={pressed} style={styles.button}>
    {children}
  </PressableScale>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
