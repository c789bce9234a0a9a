import { HeaderTitle } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { fonts } from '@/ui/theme';

// A browser lets a long title come close to the back button; phones keep it away themselves.
const title = { ...fonts.SemiBold, fontSize: 16, paddingHorizontal: 12 };

/** Android's own title grows with the system's text size, but the header keeps its height. */
const AndroidTitle: NativeStackNavigationOptions['headerTitle'] = ({ children, tintColor }) => (
  <HeaderTitle allowFontScaling={false} tintColor={tintColor} style={title}>
    {children}
  </HeaderTitle>
);

/** The look of a header, the same in every stack. */
export const headerOptions: NativeStackNavigationOptions = {
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitleStyle: title,
  ...(Platform.OS === 'android' && { headerTitle: AndroidTitle }),
};
