import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Stands for a writer who has not said anything yet; the own profile asks to be filled in. */
export function NoAbout({ edit }: { edit?: () => void }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <AppText weight="semibold" center>
        {edit ? 'Your profile is still empty' : translate('WRITER.NOTHING_HERE')}
      </AppText>
      {edit && (
        <>
          <AppText tone="second" center>
            Tell customers what you are good at and which languages you write in.
          </AppText>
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
