import { useState } from 'react';

/** Whether a text control has the focus, and the handlers that keep track of it. */
export function useFocus() {
  const [focused, setFocused] = useState(false);
  return {
    focused,
    focusHandlers: { onFocus: () => setFocused(true), onBlur: () => setFocused(false) },
  };
}
