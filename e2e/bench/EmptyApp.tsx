import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Pressable, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { hideSplash } from '@/platform/screen/splash';

const Stack = createNativeStackNavigator();

const Screen = () => (
  <Pressable accessibilityRole="button">
    <Text>Ready</Text>
  </Pressable>
);

/**
 * The smallest app with the same libraries. The start of the real app is compared with its start.
 */
export function App() {
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <NavigationContainer onReady={hideSplash}>
          <BottomSheetModalProvider>
            <Stack.Navigator>
              <Stack.Screen name="Empty" component={Screen} />
            </Stack.Navigator>
          </BottomSheetModalProvider>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
