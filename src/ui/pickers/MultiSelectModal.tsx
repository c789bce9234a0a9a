import { useNavigation } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@/platform/flashList';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { useTitle } from '@/ui/navigation/useTitle';
import { SelectItemCard } from './SelectItemCard';
import type { SelectOption } from './selectField';

const BUTTON_HEIGHT = 48;
const BUTTON_BOTTOM = 46;

type Row = SelectOption & { selected: boolean };

/** A list of options of which one or several are chosen. */
export default function MultiSelectModal() {
  const { select, value, onSelectChange } = useParams<'MultiSelect'>();
  const navigation = useNavigation();
  const { baseStyles, colors } = useThemeStyles();
  const list = useRef<FlashListRef<Row>>(null);
  const [rows, setRows] = useState(() => {
    const chosen = new Set(value);
    return select.options.map((option): Row => ({ ...option, selected: chosen.has(option.value) }));
  });

  useTitle(select.title);

  const toggle = (tapped: Row) => {
    list.current?.prepareForLayoutAnimationRender();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setRows(
      rows.map((row) => {
        if (row === tapped) return { ...row, selected: !row.selected };
        return select.multi || !row.selected ? row : { ...row, selected: false };
      }),
    );
  };

  const chosen = rows.filter((row) => row.selected);
  const apply = () => {
    navigation.goBack();
    onSelectChange(
      select,
      chosen.map((row) => row.value),
    );
  };

  return (
    <View style={[styles.screen, baseStyles.bgUI8]}>
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={(_row, index) => String(index)}
        renderItem={({ item }) => (
          <SelectItemCard
            type="full-list"
            text={item.title}
            isSelected={item.selected}
            item={item}
            select={toggle}
          />
        )}
        contentContainerStyle={styles.rows}
      />
      <LinearGradient colors={[`${colors.ui8}00`, colors.ui8]} style={styles.fade} />
      <View style={styles.footer}>
        <Button
          size={BUTTON_HEIGHT}
          color="blue"
          txt={translate('ORDER_DETAILS.APPLY')}
          disabled={chosen.length === 0}
          pressed={apply}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The last row can be scrolled clear of the button.
  rows: { paddingBottom: BUTTON_BOTTOM + BUTTON_HEIGHT + 16 },
  // Rows do not look out on both sides of the button.
  fade: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: BUTTON_BOTTOM + BUTTON_HEIGHT + 32,
    pointerEvents: 'none',
  },
  footer: { position: 'absolute', bottom: BUTTON_BOTTOM, width: '90%', alignSelf: 'center' },
});
