import { useState } from 'react';
import { Keyboard } from 'react-native';
import { showFailure } from '@/auth/showFailure';

/** One piece of work of a screen at a time: whether it runs, and a message when it fails. */
export function useWork() {
  const [isBusy, setBusy] = useState(false);

  const run = async (work: () => Promise<unknown>, onFailed?: () => void) => {
    Keyboard.dismiss();
    setBusy(true);
    try {
      await work();
    } catch (failure) {
      onFailed?.();
      await showFailure(failure);
    }
    setBusy(false);
  };

  return { isBusy, run };
}
