/*
 * Renders a labelled number field between a minus and a plus button. The number belongs to the
 * owner: text goes out through type, the buttons send -1 or 1 through step, and the result returns
 * as value. The only number state kept here is whether the field was emptied, which hides value
 * for as long as the customer has typed nothing new.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgComponent, svgList } from '@/ui/icons';
import { TextField } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ChangeSizeButton } from './ChangeSizeButton';
import { PlusIcon } from './PlusIcon';

interface SizeRowProps {
  label: string;
  value: string;
  isInvalid?: boolean;
  type: (text: string) => void;
  /**
   * Called when the field loses focus, so that the owner can settle what was typed.
   */
  left: () => void;
  step: (by: 1 | -1) => void;
}

/** A number to type, or to change with the buttons at its sides. */
export function SizeRow({ label, value, isInvalid, type, left, step }: SizeRowProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  /** Emptied to type another number: the least size that counts meanwhile would mix with it. */
  const [isEmptied, setEmptied] = useState(false);
  // Leaving an emptied field ends the blank display, so the owner's value shows again.
  const { focused, focusHandlers } = useFocus({
    onBlur: () => {
      setEmptied(false);
      left();
    },
  });
  // A press on an emptied field brings the number back, since the step counts from the owner's
  // value and not from the blank text.
  const press = (by: 1 | -1) => {
    setEmptied(false);
    step(by);
  };
  return (
    <View style={styles.block}>
      <AppText size={12} tone="second">
        {label}
      </AppText>
      <View style={styles.row}>
        <ChangeSizeButton
          form
          left
          label={`Less: ${label}`}
          onPress={() => press(-1)}
          renderIcon={() => <SvgComponent url={svgList.minusIcon} color={colors.ui1} />}
        />
        <TextField
          accessibilityLabel={label}
          invalid={isInvalid}
          value={isEmptied ? '' : value}
          onChangeText={(text) => {
            // The empty text still goes to the owner, which may answer with a number; the flag
            // keeps that number out of the field. The first character typed afterwards clears the
            // flag.
            setEmptied(text === '');
            type(text);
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
        <ChangeSizeButton
          form
          plus
          label={`More: ${label}`}
          onPress={() => press(1)}
          renderIcon={() => <PlusIcon color={colors.ui1} />}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, minWidth: 0, height: 48, borderWidth: 1, borderRadius: 8, textAlign: 'center' },
});
