import { StyleSheet, View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { isIOS } from '@/core/isIOS';
import { navigate } from '@/core/navigation';
import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { openUrl } from '@/platform/web/links';
import { Button } from '@/ui/button/Button';
import { TextLink } from '@/ui/button/TextLink';
import { confirm } from '@/ui/confirm';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { useParams } from '@/ui/navigation/routes';
import { PageFoot } from '@/ui/PageFoot';
import { QrCode } from '@/ui/QrCode';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { SecretKey } from './SecretKey';

const QR_SIZE = 162;

/** Hands the key to an authenticator app on this phone, or leads to one in the store. */
async function setUpHere(link: string) {
  const { android, ios } = AppConfig.authenticator;
  try {
    await openUrl(link);
  } catch {
    await openUrl(isIOS ? ios : android).catch(handleError);
  }
}

/** Shows the key that an authenticator app is set up with. */
export default function ActivateTwoFactor() {
  const { secret_key, secret_key_link } = useParams<'ActivateTwoFactor'>().data;
  const { baseStyles } = useThemeStyles();

  const goOn = () =>
    confirm(
      {
        title: translate('TWO_FACTOR.CONFIRM_BACKUP'),
        text: translate('TWO_FACTOR.CONFIRM_BACKUP_2'),
        yes: translate('CONFIRM'),
      },
      () => navigate('ConfirmTwoFactor', { secret_key }),
    );

  return (
    <KeyboardPage style={baseStyles.background} contentStyle={styles.page}>
      <View style={[styles.card, baseStyles.bgUI7]}>
        <AppText heading size={16} weight="semibold" center>
          {translate('TWO_FACTOR.SET_VIA_TPA_TITLE')}
        </AppText>
        <AppText center>{translate('TWO_FACTOR.SET_VIA_TPA_DESC')}</AppText>
        <QrCode text={secret_key_link} size={QR_SIZE} label="QR code with the key" />
        <TextLink
          text={translate('TWO_FACTOR.SET_UP_CURRENT')}
          press={() => void setUpHere(secret_key_link)}
        />
        <AppText center>{translate('TWO_FACTOR.OR_ENTER_IN_APP')}:</AppText>
        <SecretKey value={secret_key} />
      </View>
      <PageFoot>
        <Button size={48} color="primary" txt={translate('CONTINUE')} pressed={goOn} />
      </PageFoot>
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12 },
  card: { padding: 16, gap: 16, alignItems: 'center' },
});
