import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { NoActivePromo } from '@/orderForm/promocodes/NoActivePromo';
import { PromoCodeOption } from '@/orderForm/promocodes/PromoCodeOption';
import { Promocodes } from '@/orderForm/promocodes/Promocodes';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { useParams } from '@/ui/navigation/routes';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { sendWizardEvent } from '../model/wizardTracking';

/** Where the order gets its promo code: typed, or picked among the customer's own. */
export default function PromoCode() {
  const { goBackAction } = useParams<'PromoCode'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const codes = useRecord(Promocodes.getAvailablePromoCodes);
  const [typed, setTyped] = useState('');
  const [isTaken, setTaken] = useState(false);
  const { run } = useWork();

  const take = (promocode: string, coupon = promocode) => {
    if (isTaken || !navigation.isFocused()) return;
    setTaken(true);
    goBackAction(promocode);
    navigation.goBack();
    const screen_name = 'Order Confirm Screen';
    sendWizardEvent('of_promo_code', { coupon: String(coupon), screen_name });
  };

  const apply = () => {
    Keyboard.dismiss();
    return run(async () => {
      const known = await Promocodes.postCheckPromoCode({ value: typed });
      if (known) take(typed, known.promocode);
    });
  };

  return (
    <KeyboardSpace style={baseStyles.background}>
      <KeyboardPage contentStyle={styles.content}>
        <CaptionedField
          caption={translate('DRAFT_ORDER.PROMO_CODE')}
          field={{ value: typed, touched: false, valid: true }}
          placeholder={translate('DRAFT_ORDER.PASTE_HERE_PROMO')}
          onChangeText={setTyped}
        />
        <AppText tone="second" style={styles.heading}>
          {translate('DRAFT_ORDER.OR_USE_AVAILABLE')}:
        </AppText>
        <RecordFrame of={codes} failed="Your promo codes could not be loaded">
          {({ objects }) =>
            objects.length > 0 ? (
              objects.map((code) => (
                <PromoCodeOption
                  key={code.id}
                  promocode={code}
                  pressCode={() => take(code.promocode)}
                />
              ))
            ) : (
              <NoActivePromo spaceFlag status="active" />
            )
          }
        </RecordFrame>
      </KeyboardPage>
      <FadedFoot>
        <Button
          size={48}
          color="blue"
          txt={translate('DRAFT_ORDER.APPLY')}
          disabled={typed === ''}
          pressed={apply}
        />
      </FadedFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 8 },
  heading: { marginTop: 8 },
});
