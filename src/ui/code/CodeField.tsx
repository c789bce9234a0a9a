import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { TextField } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { CodeCell } from './CodeCell';

const LENGTH = 6;
const CELL_WIDTH = 48;
const NARROWEST_GAP = 6;
const WIDEST_GAP = 14;

interface CodeFieldProps {
  /** Digits only. */
  value: string;
  length?: number;
  change: (code: string) => void;
  /** The code was refused. */
  isWrong?: boolean;
  /** How many further codes were sent. The field gets the focus after each. */
  codesSent?: number;
  label: string;
}

export const isWholeCode = (code: string, length = LENGTH) => code.length === length;

/** One cell for each digit of a one-time code. Pressing a cell deletes the code from there on. */
export function CodeField({
  value,
  length = LENGTH,
  change,
  isWrong = false,
  codesSent,
  label,
}: CodeFieldProps) {
  const input = useRef<TextInput>(null);
  const width = useRef(0);
  const { focused, focusHandlers } = useFocus();

  useChangeEffect(() => input.current?.focus(), [codesSent]);

  const takeText = (text: string) => {
    const code = text.replace(/\D/g, '').slice(0, length);
    change(code);
    if (isWholeCode(code, length)) input.current?.blur();
  };

  const takeBack = (x: number) => {
    const cell = Math.floor((x / width.current) * length);
    if (cell < value.length) change(value.slice(0, Math.max(cell, 0)));
  };

  return (
    <View
      style={[styles.row, { maxWidth: length * (CELL_WIDTH + WIDEST_GAP) - WIDEST_GAP }]}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
    >
      {Array.from({ length }, (_, index) => (
        <CodeCell
          key={index}
          digit={value[index]}
          isFocused={focused && index === value.length}
          isWrong={isWrong && value !== ''}
        />
      ))}
      {/* The text control lies over the cells, so that the phone's own paste and autofill work. */}
      <TextField
        ref={input}
        accessibilityLabel={label}
        autoFocus
        value={value}
        onChangeText={takeText}
        invalid={isWrong}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        onPress={({ nativeEvent }) => takeBack(nativeEvent.locationX)}
        // A browser has no `onPress` on a text field.
        onPointerUp={({ nativeEvent }) => takeBack(nativeEvent.offsetX)}
        {...focusHandlers}
        style={styles.control}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: NARROWEST_GAP },
  // iOS ignores presses on views that are fully transparent.
  control: { position: 'absolute', inset: 0, opacity: 0.02, fontSize: 1 },
});
