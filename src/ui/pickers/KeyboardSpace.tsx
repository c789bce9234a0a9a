import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';

/** Fills the screen down to the keyboard, whatever header or card it stands in. */
export function KeyboardSpace({ children }: { children: ReactNode }) {
  const area = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={area}
      style={styles.fill}
      onLayout={() => area.current?.measureInWindow((_x, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        behavior={isIOS ? 'padding' : 'height'}
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
