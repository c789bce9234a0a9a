import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button/Button';
import { useThemeStyles } from '@/ui/theme';
import { VerifiedIllustrationDark, VerifiedIllustrationLight } from './VerifiedIllustration';

/** Tells that the e-mail address is confirmed. */
export function EmailVerified({ close }: { close: () => void }) {
  const { txtStyles, dark } = useThemeStyles();
  return (
    <View style={styles.sheet}>
      <Text
        accessibilityRole="header"
        style={[txtStyles.fs20SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}
      >
        You&apos;ve been verified
      </Text>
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
