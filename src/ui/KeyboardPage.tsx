import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { keyboardDismissMode } from '@/platform/touch/textInput';
import { KeyboardSpaceContext } from './KeyboardSpace';
import { formColumn } from './theme';

interface KeyboardPageProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A screen that scrolls, and that ends above the keyboard while that is open. */
export function KeyboardPage({ children, style, contentStyle }: KeyboardPageProps) {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const isInSpace = useContext(KeyboardSpaceContext);
  return (
    <KeyboardAvoidingView
      enabled={!isInSpace}
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={[styles.page, style]}
    >
      <ScrollView
        keyboardDismissMode={keyboardDismissMode}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, formColumn, contentStyle]}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
});
