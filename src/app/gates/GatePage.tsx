import { type ReactNode, useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeStyles } from '@/ui/theme';
import { GearsIllustrationDark, GearsIllustrationLight } from './GearsIllustration';

interface GatePageProps {
  title: string;
  text: string;
  children?: ReactNode;
}

/** A page that closes the app: there is no way back from it. */
export function GatePage({ title, text, children }: GatePageProps) {
  const navigation = useNavigation();
  const { baseStyles, txtStyles, dark } = useThemeStyles();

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
        <Text
          accessibilityRole="header"
          style={[txtStyles.fs26SemiBold, txtStyles.txtUI1, txtStyles.txtCenter, styles.title]}
        >
          {title}
        </Text>
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI1, txtStyles.txtCenter, styles.text]}>
          {text}
        </Text>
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
