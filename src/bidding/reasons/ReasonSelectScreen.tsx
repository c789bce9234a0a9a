import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { ChoiceCard } from '@/ui/choice/ChoiceCard';
import { FadedFoot } from '@/ui/FadedFoot';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import type { ReasonOption } from '@/ui/reasons/reasonList';
import { AppText } from '@/ui/text/AppText';
import { formColumn, useThemeStyles } from '@/ui/theme';

type Row = ReasonOption & { selected: boolean };

/** Asks for one reason. It goes back to the caller, or on to the end of the contract. */
export default function ReasonSelectScreen() {
  const params = useParams<'ReasonSelect'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const [rows, setRows] = useState(() =>
    (params.select.options ?? []).map((option): Row => {
      return { ...option, selected: params.value !== '' && option.value === params.value };
    }),
  );

  const { title } = params.select;
  useTitle(title);

  const toggle = (pressed: Row) => {
    easeOnIOS();
    setRows(rows.map((row) => ({ ...row, selected: row === pressed && !row.selected })));
  };

  const chosen = rows.find((row) => row.selected);
  const apply = () => {
    if (!chosen) return;
    if (params.type === 'contract') {
      const { order, type, percent } = params;
      navigate('EndContractCancelScreen', { order, type, percent, reason: chosen });
    } else {
      navigation.goBack();
      params.onSelectChange(params.select, chosen.value);
    }
  };

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <ScrollView contentContainerStyle={[styles.rows, formColumn]}>
        {rows.length === 0 && (
          <AppText tone="second" center style={styles.none}>
            No reasons have been loaded. Please go back and try again.
          </AppText>
        )}
        <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.group}>
          {rows.map((row) => (
            <ChoiceCard
              hasRadioMark
              key={String(row.value)}
              isSelected={row.selected}
              item={row}
              select={toggle}
            />
          ))}
        </View>
      </ScrollView>
      <FadedFoot>
        <Button
          size={48}
          color="green"
          txt={translate(
            params.type === 'contract' ? 'RELEASE_PAYMENT.END_CONTRACT' : 'ORDER_DETAILS.APPLY',
          )}
          disabled={!chosen?.value}
          pressed={apply}
        />
      </FadedFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  rows: { paddingVertical: 16 },
  group: { gap: 4 },
  none: { margin: 32 },
});
