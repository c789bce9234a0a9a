import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { fonts } from '@/ui/theme';

// A browser lets a long title come close to the back button; phones keep it away themselves.
const title = { ...fonts.SemiBold, fontSize: 16, paddingHorizontal: 12 };

/** The look of a header, the same in every stack. */
export const headerOptions: NativeStackNavigationOptions = {
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitleStyle: title,
};
