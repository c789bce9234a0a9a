import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

interface RequirementTextProps {
  children: ReactNode;
  isHeading?: boolean;
  /** Leaves space below the text. */
  isSpaced?: boolean;
}

/** One text of a section's requirements. */
export function RequirementText({
  children,
  isHeading = false,
  isSpaced = false,
}: RequirementTextProps) {
  const { txtStyles } = useThemeStyles();
  const face = isHeading
    ? [txtStyles.fs12SemiBold, txtStyles.txtUI1]
    : [txtStyles.fs12Regular, txtStyles.txtUI2];
  return (
    <Text allowFontScaling={false} style={[face, isSpaced && styles.margin]}>
      {children}
    </Text>
  );
}

/** The texts on lines of their own, a little indented. */
export const lines = (...keys: TextKey[]) => keys.map((key) => ` ${translate(key)}`).join('\n');

const styles = StyleSheet.create({ margin: { marginBottom: 16 } });
