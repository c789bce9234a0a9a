import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';

interface AboveKeyboardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A screen that ends where the keyboard begins, and moves along with it. */
export function AboveKeyboard({ children, style }: AboveKeyboardProps) {
  return (
    <KeyboardProvider>
      <KeyboardAvoidingView behavior="padding" automaticOffset style={[styles.fill, style]}>
        {children}
      </KeyboardAvoidingView>
    </KeyboardProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
