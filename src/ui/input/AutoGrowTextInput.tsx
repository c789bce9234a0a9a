import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { TextField } from './TextField';

interface AutoGrowTextInputProps extends TextInputProps {
  minHeight?: number;
  maxHeight?: number;
  /** Whether it stops growing at `maxHeight`. */
  maxLines?: unknown;
  shrinkIfEmpty?: boolean;
  /** Runs after each change of the height. */
  onResized?: () => void;
}

/** A field of several lines that is as high as its text. */
export function AutoGrowTextInput({
  minHeight = 30,
  maxHeight = Infinity,
  maxLines,
  shrinkIfEmpty = false,
  onResized,
  style,
  value,
  ...rest
}: AutoGrowTextInputProps) {
  const [height, setHeight] = useState(minHeight);

  const resize = (content: number) => {
    const next = maxLines ? Math.min(maxHeight, content) : Math.max(minHeight, content);
    if (next === height) return;
    setHeight(next);
    onResized?.();
  };
  return (
    <TextField
      {...rest}
      multiline
      value={value}
      onContentSizeChange={({ nativeEvent }) => resize(nativeEvent.contentSize.height)}
      style={[style, { height: shrinkIfEmpty || !value ? minHeight : height }]}
    />
  );
}
