import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { HeaderBackContext } from '@react-navigation/elements';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import Folder from 'lucide-react-native/icons/folder';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { Text, View } from 'react-native';
import { badgeText } from '@/ui/navigation/badgeText';
import { headerOptions } from '@/ui/navigation/headerOptions';
import { stackOptions } from '@/ui/navigation/stackOptions';
import { tabBarOptions, useTabOptions } from '@/ui/navigation/tabOptions';
import { useThemeStyles } from '@/ui/theme';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

/** A header with its back button over a tab bar with badges. */
export function Navigation() {
  return (
    <View style={{ height: 480, margin: -16 }}>
      <HeaderBackContext.Provider value={{ title: 'Order', href: undefined }}>
        <Stack.Navigator screenOptions={{ ...stackOptions, ...headerOptions }}>
          <Stack.Screen name="Release Payment" component={Tabs} />
        </Stack.Navigator>
      </HeaderBackContext.Provider>
    </View>
  );
}

function Tabs() {
  const { tabIconSize: size } = tabBarOptions;
  return (
    <Tab.Navigator screenOptions={useTabOptions()}>
      <Tab.Screen
        name="Orders"
        component={Body}
        options={{
          tabBarIcon: ({ color }) => <Folder color={color} size={size} strokeWidth={1.5} />,
          tabBarBadge: badgeText(120),
        }}
      />
      <Tab.Screen
        name="Chats"
        component={Body}
        options={{
          tabBarIcon: ({ color }) => <MessageCircle color={color} size={size} strokeWidth={1.5} />,
          tabBarBadge: badgeText(3),
        }}
      />
    </Tab.Navigator>
  );
}

function Body() {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[baseStyles.m16, baseStyles.ui7Card]}>
      <Text allowFontScaling={false} style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>
        A card on the background
      </Text>
    </View>
  );
}
