import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A screen that ends where the keyboard begins, and moves along with it. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardProvider>
      <KeyboardAvoidingView
        behavior="padding"
        automaticOffset
        // The keyboard covers the free space below the composer.
        keyboardVerticalOffset={-bottom}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </KeyboardProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
