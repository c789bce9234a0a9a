import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { Contact } from '@/core/records/account';
import { translate } from '@/core/texts';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { useWork } from '@/ui/useWork';
import { ContactCard } from './ContactCard';
import { removeContact } from './removeContact';
import { rereadAccount } from './rereadAccount';

interface PhoneCardProps {
  contact: Contact;
  /** The account has no other number. */
  isOnly: boolean;
}

export function PhoneCard({ contact, isOnly }: PhoneCardProps) {
  const { passCaptcha, captcha } = useMemberCaptcha();
  const { isBusy, run } = useWork();
  const { value, confirmed } = contact;

  const resend = async () => {
    const proof = await passCaptcha();
    if (!proof) return;
    Profile.resendCodePhone(value, proof.g_recaptcha_response).catch((failure: unknown) => {
      handleError(failure);
      // Another device may have deleted it.
      void rereadAccount();
    });
    // Does not wait for the reply: if it is too early for a new code, the last one still works.
    navigate('AddPhoneScreen', { step: 2, phone: value });
  };
  const remove = () => run(() => removeContact('phone', value));

  const change = {
    text: translate('VERIFY.CHANGE_PHONE'),
    choose: () => navigate('CheckUserPasswordScreen', { type: 'phone' }),
  };
  const again = { text: translate('VERIFY.RE_SEND_CODE'), choose: resend };
  const drop = { text: translate('DELETE'), choose: remove, destructive: true };

  return (
    <>
      <ContactCard
        contact={contact}
        isBusy={isBusy}
        onPress={() => chooseAction(confirmed ? [change] : [again, isOnly ? change : drop])}
      />
      {captcha}
    </>
  );
}
