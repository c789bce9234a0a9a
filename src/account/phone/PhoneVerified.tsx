import { useNavigation } from '@react-navigation/native';
import { translate } from '@/core/texts';
import { DonePage } from '@/ui/DonePage';
import { useParams } from '@/ui/navigation/routes';
import { useBackPress } from '@/ui/navigation/useBackPress';

export default function PhoneVerified() {
  const { phoneOnGoBack } = useParams<'PhoneVerified'>();
  const navigation = useNavigation();

  const leave = () => {
    navigation.goBack();
    phoneOnGoBack();
  };

  // The back button leads on, too: the screen below asks for the code that was just used.
  useBackPress(true, leave);

  return (
    <DonePage title={translate('VERIFY.PHONE')} leave={leave}>
      {translate('VERIFY.PHONE_VERIFICATION')}
    </DonePage>
  );
}
