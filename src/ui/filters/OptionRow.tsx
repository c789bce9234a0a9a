import { StyleSheet, View } from 'react-native';
import { RowButton } from '@/ui/button/RowButton';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { shortened } from '@/ui/text/shortened';
import { useThemeStyles } from '@/ui/theme';
import { budgetRange } from './budgetRange';
import { ExtraBadge, type ExtraBadgeProps } from './ExtraBadge';
import { RightControl, type RightControlType } from './RightControl';

const MOST_CHARACTERS = 35;

const roles = { default: 'radio', single: 'button', multi: 'checkbox' } as const;

export interface SheetOption {
  text?: string | null;
  /** Stands in for the text, and is never cut. */
  label?: string | null;
  selected?: boolean;
  /** It is being applied, and looks pressed meanwhile. */
  busy?: boolean;
  /** The two letters of a country, whose flag is shown. */
  country?: string | null;
  /** A row with the name "budget" shows `budgetMin` and `budgetMax`. */
  name?: string;
}

interface SortItemProps<Row extends SheetOption> extends ExtraBadgeProps {
  item: Row;
  pressed: (item: Row) => void;
  /** The control at the end: a radio button, an arrow or a checkbox. */
  arrow?: RightControlType;
  /** Whole dollars. */
  budgetMin?: string | null;
  budgetMax?: string | null;
}

/** A row of the sort and filter sheets. */
export function OptionRow<Row extends SheetOption>({
  item,
  pressed,
  arrow = 'default',
  budgetMin,
  budgetMax,
  ...badge
}: SortItemProps<Row>) {
  const { baseStyles } = useThemeStyles();
  const { selected = false, busy = false, country } = item;
  const hasBudget = item.name === 'budget' && Boolean(budgetMin || budgetMax);
  return (
    <RowButton
      role={roles[arrow]}
      checked={arrow === 'single' ? undefined : selected}
      busy={busy}
      onPress={() => pressed(item)}
      style={[
        baseStyles.sortItem,
        styles.row,
        selected && baseStyles.brUIPrimary,
        busy && baseStyles.bgUI6,
      ]}
    >
      {country && <CountryFlag code={country.toLowerCase()} size={13} />}
      <AppText style={styles.text}>
        {item.text ? shortened(item.text, MOST_CHARACTERS) : item.label}
      </AppText>
      {hasBudget ? (
        <AppText>{budgetRange(budgetMin, budgetMax)}</AppText>
      ) : (
        <ExtraBadge {...badge} />
      )}
      <View style={styles.end}>
        {/* The list reuses its rows, so the box must not animate from another row's state. */}
        <RightControl key={item.text ?? item.label} type={arrow} selected={selected} />
      </View>
    </RowButton>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 'auto',
    minHeight: 40,
    marginHorizontal: 16,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  text: { flex: 1, textAlign: 'left' },
  end: { marginStart: 4 },
});
