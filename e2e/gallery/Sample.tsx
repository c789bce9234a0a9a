import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** A named row of samples. */
export function Sample({ title, children }: { title: string; children: ReactNode }) {
  const { dark } = useTheme();
  return (
    <View style={styles.sample}>
      <Text style={[styles.title, dark ? styles.dark : styles.light]}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { gap: 10 },
  title: { fontSize: 11, letterSpacing: 0.4 },
  light: { color: '#747477' },
  dark: { color: '#999999' },
});
