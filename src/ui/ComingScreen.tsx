import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from './button/Button';
import { useThemeStyles } from './theme';

/** Stands in for a screen that this version of the app does not have yet. */
export default function ComingScreen() {
  const navigation = useNavigation();
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[styles.page, baseStyles.background]}>
      <Text accessibilityRole="header" style={[txtStyles.fs18SemiBold, txtStyles.txtUI1]}>
        Not here yet
      </Text>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        This part of Quorvel is not in this version of the app. It comes with an update.
      </Text>
      {navigation.canGoBack() && (
        <View style={styles.button}>
          <Button size={40} color="gray" txt="Go back" pressed={() => navigation.goBack()} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  button: { marginTop: 16, minWidth: 140 },
});
