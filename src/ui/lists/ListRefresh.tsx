import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '@/platform/screen/refreshControl';
import { useWorkingPress } from '@/ui/button/useWorkingPress';
import { themeColors, useThemeStyles } from '@/ui/theme';

interface ListRefreshProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** Reads the list again; the mark turns until the promise settles. */
  refresh: () => Promise<unknown>;
}

/** Lets the user pull a list to read it again. The list itself adds further props. */
export function ListRefresh({ refresh, ...props }: ListRefreshProps) {
  const { colors } = useThemeStyles();
  const { working, press } = useWorkingPress(refresh);
  return (
    <RefreshControl
      refreshing={working}
      onRefresh={press}
      tintColor={colors.primary}
      colors={[...themeColors.refresher]}
      progressBackgroundColor={colors.ui8}
      {...props}
    />
  );
}
