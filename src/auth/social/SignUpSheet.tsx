import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { SocButtonsComponent } from './SocButtonsComponent';

/** Offers a visitor to sign up without losing what he was about to do. */
export function SignUpSheet({ sheet }: { sheet: RefObject<SheetHandle | null> }) {
  const signUpByEmail = () => {
    sheet.current?.dismiss();
    setTimeout(() => navigate('Register'));
  };
  return (
    <AppBottomSheet bottomSheetRef={sheet}>
      <View style={styles.content}>
        <SocButtonsComponent orderAuth new_signup_flow closeModal={signUpByEmail} />
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 12 } });
