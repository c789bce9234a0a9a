import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { Pressable } from '@/ui/button/Pressable';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { BidCountTimer } from './BidCountTimer';

const SHEET_HEIGHT = isIOS ? 170 : 155;

/** Says how long the writer has to wait with a first bid, and what to do until then. */
export function Countdown({ seconds, ended }: { seconds: number; ended: () => void }) {
  const { baseStyles } = useThemeStyles();
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => sheet.current?.present()}
        style={({ pressed }) => [styles.row, baseStyles.bgUI8, pressed && styles.pressed]}
      >
        <BidCountTimer diff={seconds} onComplete={ended} />
        <AppText size={12} style={styles.text}>
          Review order, read through instructions, and assess attachments before bidding.
        </AppText>
      </Pressable>
      <AppBottomSheet bottomSheetRef={sheet} snap={SHEET_HEIGHT}>
        <View style={styles.sheet}>
          <AppText size={16} center>
            Bids will open after the timer expires
          </AppText>
          <Button
            size={48}
            color="neutral7"
            txt={translate('GOT_IT')}
            extraStyles={baseStyles.bgUI8}
            pressed={() => sheet.current?.dismiss()}
          />
        </View>
      </AppBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  pressed: { opacity: 0.6 },
  text: { flex: 1 },
  sheet: { padding: 16, gap: 16 },
});
