import './letters';
import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SheetHost } from '@/ui/sheet/SheetHost';
import { baseStyle, darkTheme, lightTheme, useAppFonts } from '@/ui/theme';
import { boards } from './pages';

const query = new URLSearchParams(globalThis.location?.search);
const dark = query.get('theme') === 'dark';
const page = query.get('page') ?? '';

/** Every widget in each of its states. The address chooses the page and the theme. */
export function App() {
  const Page: ComponentType | undefined = Object.assign({}, ...Object.values(boards))[page];
  if (!useAppFonts()) return null;
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <NavigationContainer theme={dark ? darkTheme : lightTheme}>
          <ScrollView
            testID="gallery"
            style={[styles.fill, baseStyle(dark).background]}
            contentContainerStyle={styles.content}
          >
            {Page ? <Page /> : <Index />}
          </ScrollView>
          <SheetHost />
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** A line for each board: its name, then its pages. */
function Index() {
  return Object.entries(boards).map(([board, pages]) => (
    <Text key={board}>{[board, ...Object.keys(pages)].join(' ')}</Text>
  ));
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 16, gap: 20 },
});
