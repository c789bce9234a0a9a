import { HeaderBackContext } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { Button } from './button/Button';
import { EmptyClosedOrdersDark, EmptyClosedOrdersLight } from './illustrations';
import { useThemeStyles } from './theme';

/** Stands in for a screen that this version of the app does not have yet. */
export default function ComingScreen() {
  const navigation = useNavigation();
  // A tab can go back too, to the tab before it, but nobody has come here from there.
  const hasOpener = useContext(HeaderBackContext) !== undefined;
  const { baseStyles, dark } = useThemeStyles();
  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      {dark ? <EmptyClosedOrdersDark /> : <EmptyClosedOrdersLight />}
      <AppText heading size={20} weight="semibold" style={styles.title}>
        Coming soon
      </AppText>
      <AppText tone="second" center>
        We are still working on this page. It arrives with one of the next updates.
      </AppText>
      {hasOpener && (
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
