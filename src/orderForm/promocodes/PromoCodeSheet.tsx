import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { failureText, handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { keyboardDismissMode } from '@/platform/touch/textInput';
import { Button } from '@/ui/button/Button';
import { SquareButton } from '@/ui/button/SquareButton';
import { TextLink } from '@/ui/button/TextLink';
import { svgList } from '@/ui/icons';
import { FieldError } from '@/ui/input/FieldError';
import { Input } from '@/ui/input/Input';
import { AppText } from '@/ui/text/AppText';
import { OwnPromoCodes } from './OwnPromoCodes';
import { Promocodes } from './Promocodes';

interface PromoCodeSheetProps {
  /** The code that the order has now. */
  chosen?: string | null;
  /** The server does not take it any more, so that the order can only go on without it. */
  isRefused: boolean;
  choose: (promocode: string | null) => void;
  close: () => void;
}

/** Where the order gets its promo code: typed, or picked among the customer's own. */
export function PromoCodeSheet({ chosen, isRefused, choose, close }: PromoCodeSheetProps) {
  const { user } = useUser();
  const [typed, setTyped] = useState('');
  const [refusal, setRefusal] = useState('');
  /** Counts the picked codes: one picked while a typed code is being checked takes precedence. */
  const picks = useRef(0);

  const take = (promocode: string, coupon: string) => {
    choose(promocode);
    sendEvent('of_promo_code', {
      coupon,
      screen_name: 'Order Confirm Screen',
      screen_class: 'Order Form',
      customer_id: user ? String(user.id) : undefined,
    });
    close();
  };

  const apply = async () => {
    Keyboard.dismiss();
    const before = picks.current;
    try {
      const known = await Promocodes.postCheckPromoCode({ value: typed });
      if (known && picks.current === before) take(typed, String(known.promocode));
    } catch (failure) {
      // Only a refusal says something about the code.
      if (isRefusal(failure)) setRefusal(failureText(failure));
      else handleError(failure);
    }
  };

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <SquareButton icon={svgList.left} label="Back" pressed={close} />
        <AppText heading size={16} weight="semibold" lines={1} style={styles.title}>
          {translate('DRAFT_ORDER.PROMO_CODE')}
        </AppText>
        <Button
          size={32}
          color="primary"
          txt={translate('DRAFT_ORDER.APPLY')}
          disabled={typed === ''}
          pressed={apply}
          extraStyles={styles.apply}
        />
      </View>
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
        contentContainerStyle={styles.content}
      >
        <View>
          <Input
            formInput
            value={typed}
            placeholder={translate('DRAFT_ORDER.ENTER_PROMO')}
            isInvalid={refusal !== ''}
            changeInput={(text) => {
              setTyped(text);
              setRefusal('');
            }}
            autoCapitalize="none"
          />
          {refusal !== '' && <FieldError formInput text={refusal} />}
        </View>
        {isRefused && (
          <TextLink
            text={`Go on without ${chosen}`}
            press={() => {
              choose(null);
              close();
            }}
          />
        )}
        {user && (
          <OwnPromoCodes
            chosen={chosen}
            choose={({ promocode }) => {
              picks.current += 1;
              take(promocode, String(promocode));
            }}
          />
        )}
      </BottomSheetScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
  apply: { width: 80 },
  content: { flexGrow: 1, gap: 8, paddingHorizontal: 16, paddingBottom: 32 },
});
