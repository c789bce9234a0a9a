import { Switch, type SwitchProps } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { themeColors, useThemeStyles } from './theme';

interface AppSwitchProps extends Omit<SwitchProps, 'thumbColor'> {
  /** The colour of the thumb; iOS has its own. */
  thumb?: string;
}

/** The phone's own switch in the colours of the app. */
export function AppSwitch({ thumb = themeColors.white, ...props }: AppSwitchProps) {
  const { colors } = useThemeStyles();
  // A browser's switch has a colour of its own for the thumb that is on.
  const thumbs = isIOS ? {} : { thumbColor: thumb, activeThumbColor: thumb };
  return <Switch trackColor={{ false: colors.ui4, true: colors.primary }} {...thumbs} {...props} />;
}
