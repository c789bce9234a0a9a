import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgIcon, svgList } from '@/ui/icons';
import { TextField } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ChangeSizeButton } from './ChangeSizeButton';
import { PlusIcon } from './PlusIcon';
import { useHeldSteps } from './useHeldSteps';

interface SizeStepperProps {
  label: string;
  value: string;
  /** `repeats` counts the steps since the button was pressed. */
  step: (by: 1 | -1, repeats: number) => void;
  /** The steps repeat while a button is held. */
  canHold?: boolean;
  /** Called with what is typed; without it only the buttons change the number. */
  typed?: (text: string) => void;
  /** The field was left. */
  fieldLeft?: () => void;
  isInvalid?: boolean;
  /** The number is the one it started with, which is also the least. */
  isLeast?: boolean;
}

/** The label for screen readers. */
const nameOf = (label: string) => label.replace(/:$/, '');

/** A number between a minus and a plus, under its label. */
export function SizeStepper(props: SizeStepperProps) {
  const { label, step, typed, canHold = false, isLeast = false } = props;
  const name = nameOf(label);
  const { baseStyles, colors } = useThemeStyles();
  /**
   * The user has emptied the field to type another number. It stays empty, because the least size,
   * which counts meanwhile, would mix with what is typed.
   */
  const [isEmptied, setEmptied] = useState(false);
  const change = (by: 1 | -1, repeats = 0) => {
    setEmptied(false);
    step(by, repeats);
  };
  const held = useHeldSteps(change);
  const press = (by: 1 | -1) => (canHold ? held(by) : { onPress: () => change(by) });
  return (
    <View style={styles.block}>
      {label !== '' && <AppText tone="second">{label}</AppText>}
      <View style={styles.row}>
        <ChangeSizeButton
          label={`Less: ${name}`}
          disable={isLeast}
          renderIcon={() => <SvgIcon url={svgList.minusIcon} color={colors.ui1} />}
          {...press(-1)}
        />
        {typed ? (
          <TypedNumber {...props} typed={typed} isEmptied={isEmptied} setEmptied={setEmptied} />
        ) : (
          <View
            accessible
            accessibilityLabel={`${props.value} ${name}`}
            accessibilityLiveRegion="polite"
            style={[styles.field, styles.fixed, baseStyles.bgUI8, baseStyles.brUI5]}
          >
            <AppText size={16} weight="semibold" center lines={1}>
              {props.value}
            </AppText>
          </View>
        )}
        <ChangeSizeButton
          plus
          standsOut={isLeast}
          label={`More: ${name}`}
          renderIcon={() => <PlusIcon color={isLeast ? colors.btnText : colors.ui1} />}
          {...press(1)}
        />
      </View>
    </View>
  );
}

interface TypedNumberProps extends SizeStepperProps {
  typed: (text: string) => void;
  isEmptied: boolean;
  setEmptied: (isEmptied: boolean) => void;
}

function TypedNumber(props: TypedNumberProps) {
  const { label, value, typed, fieldLeft, isInvalid = false, isEmptied, setEmptied } = props;
  const { baseStyles, txtStyles } = useThemeStyles();
  const { focused, focusHandlers } = useFocus({
    onBlur: () => {
      setEmptied(false);
      fieldLeft?.();
    },
  });
  return (
    <TextField
      accessibilityLabel={nameOf(label)}
      invalid={isInvalid}
      value={isEmptied ? '' : value}
      onChangeText={(text) => {
        setEmptied(text === '');
        typed(text);
      }}
      keyboardType="numeric"
      selectTextOnFocus
      style={[
        styles.field,
        baseStyles.bgUI8,
        baseStyles.brUI5,
        txtStyles.fs16SemiBold,
        txtStyles.txtUI1,
        isInvalid && baseStyles.invalidInput,
        focused && !isInvalid && baseStyles.inputFocus,
      ]}
      {...focusHandlers}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 48,
    borderWidth: 1,
    borderRadius: 12,
    textAlign: 'center',
  },
  fixed: { justifyContent: 'center' },
});
