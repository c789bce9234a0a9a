import { HeaderHeightContext } from '@react-navigation/elements';
import { createContext, type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Between the foot and the keyboard. */
const GAP = 12;

/** Whether an outer view already makes room for the keyboard. */
export const KeyboardSpaceContext = createContext(false);

interface KeyboardSpaceProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Fills the screen down to the keyboard, so that the button at its foot stays in sight: an iPhone's
 * keyboard for numbers has no key that closes it.
 */
export function KeyboardSpace({ children, style }: KeyboardSpaceProps) {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The foot keeps the height of the phone's own bar free, which the keyboard may cover.
      keyboardVerticalOffset={headerHeight - Math.max(bottom - GAP, 0)}
      style={[styles.fill, style]}
    >
      <KeyboardSpaceContext value>{children}</KeyboardSpaceContext>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
