import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SocButtonsComponent } from '@/auth/social/SocButtonsComponent';
import { navigate, navigationRef } from '@/core/navigation';
import { sendEvent } from '@/core/tracking/sendEvent';
import { translate } from '@/core/texts';
import { useOrderContext } from '@/core/orders/OrderProvider';
import { Button } from '@/ui/button/Button';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';

/** Asks a guest who wants to hire a writer to sign up first. */
export function WriterCardNoUserButton({ writerId }: { writerId: number }) {
  const sheet = useRef<SheetHandle>(null);
  const label = translate('INVITE.HIRE_WRITER');
  const { setWrId } = useOrderContext();

  const open = () => {
    setWrId(writerId);
    sheet.current?.present();
    const isProfile = navigationRef.getCurrentRoute()?.name === 'WriterScreen';
    sendEvent(isProfile ? 'writer_profile_hire_writer' : 'writer_list_hire_writer', {
      screen_class: 'Sign Up',
      screen_name: isProfile ? 'Writers Profile' : 'Writers List',
      button_text: 'Hire Writer',
      writer_expert: String(writerId),
    });
  };
  const signUpByEmail = () => {
    sheet.current?.dismiss();
    setTimeout(() => navigate('Register'));
  };

  return (
    <>
      <Button size={40} color="primary" icon="userAdd" txt={label} pressed={open} />
      <AppBottomSheet bottomSheetRef={sheet}>
        <View style={styles.sheet}>
          <SocButtonsComponent orderAuth new_signup_flow closeModal={signUpByEmail} />
        </View>
      </AppBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({ sheet: { paddingVertical: 12 } });
