import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { GearsIllustrationDark, GearsIllustrationLight } from './GearsIllustration';

interface GatePageProps {
  title: string;
  text: string;
  children?: ReactNode;
}

/** A page without a way back, which keeps the user out of the app. */
export function GatePage({ title, text, children }: GatePageProps) {
  const navigation = useNavigation();
  const { baseStyles, dark } = useThemeStyles();

  useBackPress(true, () => {});
  useEffect(() => {
    navigation.setOptions({
      headerLeft: () => null,
      headerBackVisible: false,
      gestureEnabled: false,
    });
  }, [navigation]);

  return (
    <SafeAreaView style={[styles.page, baseStyles.background]}>
      <View style={styles.message}>
        {dark ? <GearsIllustrationDark /> : <GearsIllustrationLight />}
        <AppText heading size={26} weight="semibold" center style={styles.title}>
          {title}
        </AppText>
        <AppText center style={styles.text}>
          {text}
        </AppText>
      </View>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 48 },
  text: { marginTop: 14 },
});
