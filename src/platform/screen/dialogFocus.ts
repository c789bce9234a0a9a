import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/**
 * Returns the `ref` for a dialog's element. While the dialog is shown, the focus is in it, and what
 * is behind it cannot be reached. Afterwards the focus goes back to where it was.
 */
export function useDialogFocus(): RefObject<View | null> {
  // Asked before the dialog is there: a field in it may take the focus by itself.
  const [opener] = useState(() => document.activeElement);
  const dialog = useRef<View>(null);

  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement | null;
    if (!element) return;
    const page = opener && pageBehind(element, opener);
    if (!element.contains(document.activeElement)) {
      element.tabIndex = -1;
      element.style.outline = 'none';
      element.focus({ preventScroll: true });
    }
    page?.setAttribute('inert', '');
    // Screen readers announce the dialog by its heading.
    element.ariaLabel = element.querySelector('h1, h2, h3')?.textContent ?? null;
    return () => {
      page?.removeAttribute('inert');
      const isFree = !document.activeElement || document.activeElement === document.body;
      if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [opener]);

  return dialog;
}

/** The largest element that holds the opener and not the dialog. */
function pageBehind(dialog: Element, opener: Element) {
  let page: Element | null = null;
  for (
    let each: Element | null = opener;
    each && !each.contains(dialog);
    each = each.parentElement
  ) {
    page = each;
  }
  return page;
}
