import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { copyText } from '@/platform/device/clipboard';
import { easeOnIOS } from './motion/easeOnIOS';

const COPIED_SHOWN_MS = 2000;

/** Copies a text; `isCopied` is true for a moment after that. */
export function useCopy(text: string) {
  const [isCopied, setCopied] = useState(false);
  const copy = async () => {
    try {
      await copyText(text);
    } catch (failure) {
      handleError(failure);
      return;
    }
    easeOnIOS();
    setCopied(true);
    setTimeout(() => setCopied(false), COPIED_SHOWN_MS);
  };
  return { isCopied, copy: () => void copy() };
}
