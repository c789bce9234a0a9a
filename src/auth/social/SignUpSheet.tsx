import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { SocialButtons } from './SocialButtons';

/** Asks a visitor to sign up. The page below stays as it is. */
export function SignUpSheet({ sheet }: { sheet: RefObject<SheetHandle | null> }) {
  const signUpByEmail = () => {
    sheet.current?.dismiss();
    setTimeout(() => navigate('Register'));
  };
  return (
    <AppBottomSheet bottomSheetRef={sheet}>
      <View style={styles.content}>
        <SocialButtons isInSheet forSignUp signUpByEmail={signUpByEmail} />
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 12 } });
