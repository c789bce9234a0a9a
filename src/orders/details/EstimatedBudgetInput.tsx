import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { Input } from '@/ui/input/Input';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Dollars. */
const LEAST = 5;
const MOST = 10_000;

interface EstimatedBudgetInputProps {
  /** Dollars as text. */
  value: string;
  onChangeText: (text: string) => void;
  pressInfoBudget?: () => void;
  /** A parent already draws a frame, so the field has none. */
  border?: boolean;
  noInfoBut?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
}

function budgetProblem(value: string) {
  const dollars = Number(value);
  if (dollars > MOST) return `${translate('PAYMENT_ACCOUNTS.MAX_AMOUNT')}: $${MOST}`;
  return dollars < LEAST ? `${translate('DRAFT_ORDER.MIN_AMUOUNT')}: $${LEAST}` : undefined;
}

/** The field for the customer's budget. It only warns of a wrong amount: the server decides. */
export function EstimatedBudgetInput({
  value,
  onChangeText,
  pressInfoBudget,
  border = false,
  noInfoBut = false,
  onFocus,
  onBlur,
}: EstimatedBudgetInputProps) {
  const { baseStyles, colors } = useThemeStyles();
  const problem = budgetProblem(value);
  return (
    <View
      style={[
        styles.block,
        !noInfoBut && baseStyles.bgUI8,
        !border && [styles.frame, baseStyles.brUI5],
      ]}
    >
      <View style={styles.head}>
        <AppText weight="semibold" style={styles.fill}>
          *{translate('DRAFT_ORDER.YOUR_ESTIMATED_BUDGET')}:
        </AppText>
        {!noInfoBut && (
          <PressableScale
            accessibilityLabel="About the budget"
            hitSlop={10}
            handlePress={pressInfoBudget}
          >
            <Info size={24} color={colors.ui4} />
          </PressableScale>
        )}
      </View>
      <Input
        type="money"
        formInput
        value={value}
        placeholder={translate('DRAFT_ORDER.ENTER_YOUR_BUDGET')}
        changeInput={onChangeText}
        isInvalid={problem !== undefined}
        // Keeps the red border while the field has the focus.
        extraStyle={problem ? baseStyles.invalidInput : undefined}
        onFocus={onFocus}
        onBlur={onBlur}
      />
      {problem && (
        <AppText size={12} tone="danger" role="alert">
          {problem}
        </AppText>
      )}
      <AppText size={12} tone="second">
        {translate('DRAFT_ORDER.PLEASE_MAKE_SURE')}!
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  frame: { padding: 16, borderWidth: 1, borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
});
