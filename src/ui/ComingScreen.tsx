import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from './button/Button';
import { EmptyClosedOrdersDark, EmptyClosedOrdersLight } from './illustrations';
import { useThemeStyles } from './theme';

/** Stands in for a screen that this version of the app does not have yet. */
export default function ComingScreen() {
  const navigation = useNavigation();
  const { baseStyles, txtStyles, dark } = useThemeStyles();
  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      {dark ? <EmptyClosedOrdersDark /> : <EmptyClosedOrdersLight />}
      <Text
        accessibilityRole="header"
        style={[txtStyles.fs20SemiBold, txtStyles.txtUI1, styles.title]}
      >
        Coming soon
      </Text>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        We are still working on this page. It arrives with one of the next updates.
      </Text>
      {navigation.canGoBack() && (
        <View style={styles.button}>
          <Button size={40} color="gray" txt="Go back" pressed={() => navigation.goBack()} />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { marginTop: 8 },
  button: { marginTop: 16, minWidth: 140 },
});
