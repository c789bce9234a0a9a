import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** Lets the user pull a list to read it again. The list itself adds further props. */
export function ListRefresh(props: RefreshControlProps) {
  const { colors } = useThemeStyles();
  return (
    <RefreshControl
      tintColor={colors.primary}
      colors={[...themeColors.refresher]}
      progressBackgroundColor={colors.ui8}
      {...props}
    />
  );
}
