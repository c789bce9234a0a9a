import { StyleSheet, View } from 'react-native';
import type { PaymentAccount } from '@/core/records/billing';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const PHOTO_OF_CARD =
  'Provide a photocopy of your card (your passport/ID should be present on the photo too).';
const WALLET_RULES = [
  'Name on your account / card should match the name on ID.',
  'We accept a scan-copy or photo copy in the following formats: JPG, PNG. Images should be high-quality, no editing allowed.',
];

interface Requirement {
  /** The text begins with the name of the kind of account. */
  titled: boolean;
  text: string;
  more?: string[];
}

const profileOf = (wallet: string): Requirement => ({
  titled: true,
  text: `Provide a screenshot of your ${wallet} account showing your profile (NAME, ID, ADDRESS).`,
  more: WALLET_RULES,
});

const REQUIREMENTS = new Map<string, Requirement>([
  ['bank_card', { titled: true, text: PHOTO_OF_CARD }],
  [
    'paypal',
    {
      titled: true,
      text: 'Provide a screenshot of your PayPal account (Settings > Account) showing your profile (NAME, PASSPORT NUMBER, ADDRESS). You may need to zoom out the web page in your browser to make all information fit the screen.',
    },
  ],
  ['payoneer', profileOf('Payoneer')],
  ['payoneer_as', profileOf('Payoneer AS')],
  ['epayments', profileOf('ePayments')],
  [
    'm_pesa',
    {
      titled: false,
      text: "For your M-Pesa account's approval, you should upload a screenshot of an SMS confirmation where we can see your account number and full name.",
    },
  ],
  [
    'bank_account',
    {
      titled: false,
      text: 'You should upload a photo of your bank statement which must include the following info:',
      more: ['Full name of the account holder.'],
    },
  ],
]);

/** Which documents prove an account. */
export function Requirements({ account }: { account: PaymentAccount }) {
  const { baseStyles } = useThemeStyles();
  const {
    titled,
    text,
    more = [],
  } = REQUIREMENTS.get(account.system_name) ?? {
    titled: false,
    text: PHOTO_OF_CARD,
  };
  return (
    <View style={[styles.block, baseStyles.borderTopUI6]}>
      <AppText heading weight="semibold">
        Requirements:
      </AppText>
      <AppText tone="second">
        {titled && <AppText weight="semibold">{account.system_title}: </AppText>}
        {text}
      </AppText>
      {more.map((line) => (
        <AppText tone="second" key={line}>
          {line}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8, paddingTop: 12 } });
