import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Fade } from './Fade';
import { PageFoot } from './PageFoot';
import { useThemeStyles } from './theme';

/** Stands below a list or a text that scrolls, and lets it fade out instead of cutting it. */
export function FadedFoot({ children }: { children: ReactNode }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={baseStyles.background}>
      <Fade into="ui9" />
      <PageFoot>{children}</PageFoot>
    </View>
  );
}
