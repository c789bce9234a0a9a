import { StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useThemeStyles } from '@/ui/theme';

/** Stands for a writer who has not said anything yet; the own profile asks to be filled in. */
export function NoAbout({ edit }: { edit?: () => void }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <Text style={[txtStyles.fs14SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}>
        {edit ? 'Your profile is still empty' : translate('WRITER.NOTHING_HERE')}
      </Text>
      {edit && (
        <>
          <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
            Tell customers what you are good at and which languages you write in.
          </Text>
          <View style={styles.button}>
            <Button size={40} color="primary" txt="Fill in my profile" pressed={edit} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8, borderRadius: 12, alignItems: 'center' },
  button: { marginTop: 4, minWidth: 200 },
});
