import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { oneDecimal } from '@/core/orders/size/oneDecimal';
import { sizeLabel } from '@/core/orders/size/sizeLabel';
import {
  settle,
  type Size,
  type SizeRules,
  type Space,
  startingSize,
  stepQuantity,
  stepWords,
  typeQuantity,
  typeWords,
  withSpace,
  wordsOfPage,
} from '@/core/orders/size/sizeRules';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { SizeStepper } from '@/ui/size/SizeStepper';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { sendWizardEvent } from '../model/wizardTracking';
import { RadioButton } from './RadioButton';
import { PRESENTATION, sizeTitle } from './sizeTitle';

const screen_name = 'Order Third Screen';

/** How large the assignment is: in the unit of its type, in words, and how its lines are set. */
export default function AssignmentSize() {
  const { size: given, unit, typeTitle, goBackAction } = useParams<'AssignmentSize'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const tap = useHaptic('light');
  const [size, setSize] = useState(() => startingSize(given));
  /** Whether the size was last given in words. */
  const [isInWords, setInWords] = useState(given.size_type === 'Words');
  const [isApplied, setApplied] = useState(false);
  const isPaged = unit === 'pages';
  const spaces = Constants.directoryValue?.spaces ?? [];
  const rules: SizeRules = { spaces, isApart: unit === 'slides_with_notes' };
  const hasWords =
    isPaged || unit === 'slides_with_notes' || (typeTitle === PRESENTATION && unit === 'slides');
  const isTooShort = size.words < wordsOfPage(rules, size.space);
  useTitle(isPaged ? translate('DRAFT_ORDER.ASSIGNMENT_SIZE') : sizeTitle(unit));

  const change =
    <Input,>(rule: (rules: SizeRules, size: Size, input: Input) => Size, inWords = false) =>
    (input: Input) => {
      setInWords(inWords);
      setSize((latest) => rule(rules, latest, input));
    };
  const labelOf = (isOfWords: boolean) => {
    const label = sizeLabel(unit, isOfWords);
    return label && `${label}:`;
  };
  const left = () => setSize((latest) => settle(rules, latest));
  const setSpace = (space: Space) => {
    change(withSpace, isInWords)(space);
    tap();
  };

  const apply = () => {
    if (isApplied) return;
    setApplied(true);
    const { quantity, words: words_count, space } = size;
    const size_type = isInWords ? 'Words' : 'Pages';
    goBackAction({ quantity, words_count, space, ...(isPaged && { size_type }) });
    navigation.goBack();
    sendWizardEvent('of_number_pages', { number_pages: String(quantity), screen_name });
    sendWizardEvent('of_line_spacing', { spacing: space === 1 ? 'Double' : 'Single', screen_name });
  };

  return (
    <KeyboardSpace style={baseStyles.background}>
      <KeyboardPage contentStyle={styles.content}>
        <View style={[styles.card, baseStyles.bgUI7]}>
          {isPaged && (
            <View style={styles.block}>
              <AppText tone="second">{translate('DRAFT_ORDER.LINE_SPACING')}:</AppText>
              <View accessibilityRole="radiogroup" style={styles.spacings}>
                <RadioButton
                  radioText={translate('ORDER_QUANTITY.DOUBLE')}
                  isSelected={size.space === 1}
                  onPress={() => setSpace(1)}
                />
                <RadioButton
                  radioText={translate('ORDER_QUANTITY.SINGLE')}
                  isSelected={size.space === 2}
                  onPress={() => setSpace(2)}
                />
              </View>
            </View>
          )}
          <SizeStepper
            label={labelOf(false)}
            value={oneDecimal(size.quantity)}
            typed={change(typeQuantity)}
            step={change(stepQuantity)}
            fieldLeft={left}
          />
          {hasWords && (
            <SizeStepper
              label={labelOf(true)}
              value={size.words ? String(size.words) : ''}
              isInvalid={isTooShort}
              typed={change(typeWords, true)}
              step={change(stepWords, true)}
              fieldLeft={left}
            />
          )}
        </View>
      </KeyboardPage>
      <FadedFoot>
        <Button
          size={48}
          color="blue"
          txt={translate('DRAFT_ORDER.APPLY')}
          disabled={isTooShort}
          pressed={apply}
        />
      </FadedFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  card: { padding: 16, gap: 20, borderRadius: 12 },
  block: { gap: 4 },
  spacings: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
