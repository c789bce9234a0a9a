import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { VasFeature } from '@/core/records/vasFeature';
import { AppSwitch } from '@/ui/AppSwitch';
import { PressableScale } from '@/ui/button/PressableScale';
import { InfoCircleIcon } from '@/ui/icons';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { InfoSheet } from './InfoSheet';

const FREE = '$0.00';

interface AddOnSwitchProps {
  item: VasFeature;
  isSwitchSelected: (id: number) => boolean;
  handleSwitchChange: (id: number, isOn: boolean) => void;
  /** Shows the explanation below the name, in place of an info button. */
  isExplained?: boolean;
}

/** An add-on with its switch and its price. */
export function AddOnSwitch({
  item,
  isSwitchSelected,
  handleSwitchChange,
  isExplained = false,
}: AddOnSwitchProps) {
  const { colors } = useThemeStyles();
  const info = useRef<SheetHandle>(null);
  const { id, name, description, default_value } = item;
  const price = Billing.inDollars(default_value);
  return (
    <View style={styles.row}>
      <AppSwitch
        accessibilityLabel={name}
        value={isSwitchSelected(id)}
        onValueChange={(isOn) => handleSwitchChange(id, isOn)}
      />
      {isExplained ? (
        <View style={styles.texts}>
          <AppText>{name}</AppText>
          <AppText size={12} tone="second">
            {description}
          </AppText>
        </View>
      ) : (
        <PressableScale
          accessibilityLabel={`About ${name}`}
          handlePress={() => info.current?.present()}
          style={styles.name}
        >
          <AppText style={styles.text}>{name}</AppText>
          <InfoCircleIcon size={16} color={colors.ui2} />
        </PressableScale>
      )}
      {price === FREE ? (
        <AppText weight="semibold" tone="success">
          FREE
        </AppText>
      ) : (
        <AppText weight="semibold">{price}</AppText>
      )}
      {!isExplained && <InfoSheet sheetRef={info} info={[name, description]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
  text: { flexShrink: 1 },
  texts: { flex: 1, gap: 2 },
});
