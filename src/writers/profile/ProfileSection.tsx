import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** A card of the profile under its heading. */
export function ProfileSection({ title, children }: { title: string; children: ReactNode }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <AppText heading weight="semibold">
        {title}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 8, borderRadius: 12 } });
