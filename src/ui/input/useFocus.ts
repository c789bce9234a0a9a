import { useState } from 'react';
import type { TextInputProps } from 'react-native';

export type FocusListeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Whether a text control has the focus, and the handlers that keep track of it. */
export function useFocus({ onFocus, onBlur }: FocusListeners = {}) {
  const [focused, setFocused] = useState(false);
  return {
    focused,
    focusHandlers: {
      onFocus: (event) => {
        setFocused(true);
        onFocus?.(event);
      },
      onBlur: (event) => {
        setFocused(false);
        onBlur?.(event);
      },
    } satisfies FocusListeners,
  };
}
