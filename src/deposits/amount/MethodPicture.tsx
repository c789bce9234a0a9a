import { StyleSheet, View } from 'react-native';
import { AppleLogo, GoogleLogo } from '@/auth/social/logos';
import type { PaymentMethod } from '@/core/records/billing';
import { CardBrandLogo } from '@/ui/cards/CardBrandLogo';
import { AppText } from '@/ui/text/AppText';
import { themeColors } from '@/ui/theme';

const brands = ['visa', 'mastercard', 'american-express'];
const logos = { apple_pay: AppleLogo, google_pay: GoogleLogo };

/** The logos of a payment method. */
export function MethodPicture({ method }: { method: PaymentMethod }) {
  if (method === 'bank_card') {
    return (
      <View style={styles.row}>
        {brands.map((brand) => (
          <CardBrandLogo key={brand} width={30} height={20} cardType={brand} />
        ))}
      </View>
    );
  }
  const Logo = logos[method];
  return (
    <View style={styles.mark}>
      <Logo style={styles.logo} />
      <AppText size={12} weight="semibold" style={styles.pay}>
        Pay
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  // Both wallets ask for their mark on white, whatever the theme.
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 25,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: themeColors.white,
  },
  logo: { transform: [{ scale: 0.75 }] },
  pay: { color: themeColors.black },
});
