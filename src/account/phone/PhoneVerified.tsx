import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/core/texts';
import { onBackPress } from '@/platform/touch/backPress';
import { DonePage } from '@/ui/DonePage';
import { useParams } from '@/ui/navigation/routes';

/** Tells that the phone number is confirmed. */
export default function PhoneVerified() {
  const { phoneOnGoBack } = useParams<'PhoneVerified'>();
  const navigation = useNavigation();

  const leave = () => {
    navigation.goBack();
    phoneOnGoBack();
  };

  // The screen below asks for the code that was just used.
  const leaveByKey = useEffectEvent(leave);
  useEffect(() => onBackPress(() => leaveByKey()), []);

  return (
    <DonePage title={translate('VERIFY.PHONE')} leave={leave}>
      {translate('VERIFY.PHONE_VERIFICATION')}
    </DonePage>
  );
}
