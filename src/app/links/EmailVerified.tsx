import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { VerifiedIllustrationDark, VerifiedIllustrationLight } from './VerifiedIllustration';

/** Tells that the e-mail address is confirmed. */
export function EmailVerified({ close }: { close: () => void }) {
  const { dark } = useThemeStyles();
  return (
    <View style={styles.sheet}>
      <AppText heading size={20} weight="semibold" center>
        You&apos;ve been verified
      </AppText>
      <View style={styles.picture}>
        {dark ? <VerifiedIllustrationDark /> : <VerifiedIllustrationLight />}
      </View>
      <Button size={48} color="primary" txt="Got It!" pressed={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, paddingBottom: 16 },
  picture: { alignItems: 'center', marginVertical: 30 },
});
