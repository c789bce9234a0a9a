import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Returns the `ref` for a page. When the page opens, the focus moves to the element that had it
 * there last, or else to the page itself.
 */
export function usePageFocus(isOpen: boolean): RefObject<View | null> {
  const page = useRef<View>(null);
  const last = useRef<HTMLElement>(null);

  useEffect(() => {
    const element = page.current as unknown as HTMLElement | null;
    if (!element || !isOpen) return;
    const remember = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
    };
    element.addEventListener('focusin', remember);
    const focused = document.activeElement;
    if (!element.contains(focused) && !focused?.closest('[role=dialog], dialog')) {
      element.tabIndex = -1;
      element.style.outline = 'none';
      (last.current?.isConnected ? last.current : element).focus({ preventScroll: true });
    }
    return () => element.removeEventListener('focusin', remember);
  }, [isOpen]);

  return page;
}
