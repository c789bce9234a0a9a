import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** A card of the profile under its heading. */
export function ProfileSection({ title, children }: { title: string; children: ReactNode }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <Text accessibilityRole="header" style={[txtStyles.fs14SemiBold, txtStyles.txtUI1]}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 8, borderRadius: 12 } });
