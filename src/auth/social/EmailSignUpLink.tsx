import { StyleSheet, View } from 'react-native';
import { TextLink } from '@/ui/button/TextLink';
import { sendSignUpPress } from '../signInTracking';

/** The way to sign up for those who want no social account. */
export function EmailSignUpLink({ pressed }: { pressed: () => void }) {
  const press = () => {
    sendSignUpPress('email');
    pressed();
  };
  return (
    <View style={styles.link}>
      <TextLink text="Sign in/up with email" press={press} />
    </View>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'center' } });
