import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

interface SampleProps {
  title: string;
  /** For widgets that bring the margins of a screen with them. */
  wide?: boolean;
  children: ReactNode;
}

/** A named row of samples. */
export function Sample({ title, wide = false, children }: SampleProps) {
  const { dark } = useTheme();
  return (
    <View style={styles.sample}>
      <Text allowFontScaling={false} style={[styles.title, dark ? styles.dark : styles.light]}>
        {title}
      </Text>
      {wide ? <View style={styles.wide}>{children}</View> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { gap: 10 },
  title: { fontSize: 11, letterSpacing: 0.4 },
  wide: { marginHorizontal: -16 },
  light: { color: '#747477' },
  dark: { color: '#999999' },
});
