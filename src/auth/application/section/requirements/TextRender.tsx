import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

interface TextRenderProps {
  children: ReactNode;
  /** A heading. */
  type?: boolean;
  /** Keeps its distance from what follows. */
  margin?: boolean;
}

/** One text of a section's requirements. */
export function TextRender({ children, type = false, margin = false }: TextRenderProps) {
  const { txtStyles } = useThemeStyles();
  const face = type
    ? [txtStyles.fs12SemiBold, txtStyles.txtUI1]
    : [txtStyles.fs12Regular, txtStyles.txtUI2];
  return (
    <Text allowFontScaling={false} style={[face, margin && styles.margin]}>
      {children}
    </Text>
  );
}

/** The texts on lines of their own, a little indented. */
export const lines = (...keys: TextKey[]) => keys.map((key) => ` ${translate(key)}`).join('\n');

const styles = StyleSheet.create({ margin: { marginBottom: 16 } });
