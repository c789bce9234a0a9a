import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { fonts } from '@/ui/theme';

/** The look of a header, the same in every stack. */
export const headerOptions: NativeStackNavigationOptions = {
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitleStyle: { ...fonts.SemiBold, fontSize: 16 },
};
