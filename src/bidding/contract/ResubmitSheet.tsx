import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useSubscription } from '@/core/live/useSubscription';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ResubmitSheetProps {
  orderId: number;
  resubmit: () => void;
}

/** After a contract was canceled, offers the order to other writers. */
export function ResubmitSheet({ orderId, resubmit }: ResubmitSheetProps) {
  const { baseStyles, colors, dark } = useThemeStyles();
  const sheet = useRef<SheetHandle>(null);
  const navigation = useNavigation();
  const isDue = useRef(false);

  // The event comes while the screens on which the contract was canceled still cover this one.
  const openWhenDue = () => {
    if (!isDue.current || !navigation.isFocused()) return;
    isDue.current = false;
    sheet.current?.present();
  };
  const offer = () => {
    isDue.current = true;
    openWhenDue();
  };
  useAppEvents(['checkCanBeResubmit'], offer, 0, orderId);
  useSubscription<void>((focused) => navigation.addListener('focus', () => focused()), openWhenDue);

  const close = () => sheet.current?.dismiss();
  const line = { borderColor: colors.ui6 };
  return (
    <AppBottomSheet bottomSheetRef={sheet}>
      <View style={styles.top}>
        <AppText heading size={16} weight="semibold">
          Resubmit order?
        </AppText>
        <PressableScale accessibilityLabel="Close" hitSlop={12} handlePress={close}>
          <SvgIcon url={svgList.closeGrave} color={dark ? 'white' : 'black'} />
        </PressableScale>
      </View>
      <View style={[styles.texts, line]}>
        <AppText>
          If you aren&apos;t satisfied with your current order and want a new Expert to work on the
          task, you can use the Resubmit Order option.
        </AppText>
        <AppText>The minimal price and the order requirements will remain the same.</AppText>
      </View>
      <View style={styles.buttons}>
        <Button
          size={48}
          color="neutral9"
          txt={translate('CANCEL')}
          pressed={close}
          extraStyles={[styles.button, baseStyles.bgUI9]}
        />
        <Button
          size={48}
          color="primary"
          txt={translate('ORDER_DETAILS.RESUBMIT')}
          pressed={() => {
            close();
            resubmit();
          }}
          extraStyles={styles.button}
        />
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  texts: { gap: 8, padding: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  buttons: { flexDirection: 'row', gap: 8, padding: 16 },
  button: { flex: 1 },
});
