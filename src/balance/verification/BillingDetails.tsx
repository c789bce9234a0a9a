import creditCardType from 'credit-card-type';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Profile } from '@/core/profile';
import type { PaymentAccount, PaymentAccountDetails } from '@/core/records/billing';
import { CardBrandLogo } from '@/ui/cards/CardBrandLogo';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { lastDigits } from '../shownInfo';
import { type DetailRow, DETAIL_ROWS } from './detailRows';

const NOTHING = { text: '-', picture: undefined };

/** What a row says, and the picture that goes with it. */
function valueOf(system: string, field: DetailRow['field'], info: PaymentAccountDetails) {
  const stored = info[field === 'card_type' ? 'payment_info' : field];
  if (!stored) return NOTHING;
  if (field === 'country_code') {
    const country = Profile.getCountry(stored.toLowerCase());
    if (!country) return NOTHING;
    return { text: country.name, picture: <CountryFlag code={country.iso2} size={14} /> };
  }
  if (field === 'card_type') {
    const digits = stored.replace(/[\s-]/g, '');
    const [brand] = creditCardType(digits);
    if (!brand) return NOTHING;
    const picture = <CardBrandLogo width={24} height={15} cardNumber={digits} />;
    return { text: brand.niceType, picture };
  }
  const isCardNumber = system === 'bank_card' && field === 'payment_info';
  return { text: isCardNumber ? `**** **** ${lastDigits(stored)}` : stored, picture: undefined };
}

/** The billing information of an account. */
export function BillingDetails({ account }: { account: PaymentAccount }) {
  const { baseStyles } = useThemeStyles();
  const { system_name, billing_info = {} } = account;
  return DETAIL_ROWS.get(system_name)?.map((rows, group) => (
    <View key={group} style={[styles.group, baseStyles.borderTopUI6]}>
      {rows.map(({ title, field }) => {
        const { text, picture } = valueOf(system_name, field, billing_info);
        return <Detail key={title} title={title} text={text} picture={picture} />;
      })}
    </View>
  ));
}

function Detail({ title, text, picture }: { title: string; text: string; picture: ReactNode }) {
  return (
    <View style={styles.row}>
      <AppText tone="second">{title}:</AppText>
      <View style={styles.value}>
        <AppText selectable style={styles.text}>
          {text}
        </AppText>
        {picture}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: 12, gap: 8 },
  // A long number goes below its name.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  value: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  text: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
