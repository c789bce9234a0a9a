import { useState } from 'react';
import { Keyboard } from 'react-native';
import { beginTry, showFailure } from '@/core/failures/showFailure';

/** Runs the work of a screen: `isBusy` is true meanwhile, and a failure is shown to the user. */
export function useWork() {
  const [isBusy, setBusy] = useState(false);

  /** Resolves with whether the work succeeded. */
  const run = async (work: () => Promise<unknown>, onFailed?: (failure: unknown) => void) => {
    Keyboard.dismiss();
    beginTry();
    setBusy(true);
    const isDone = await work().then(
      () => true,
      async (failure: unknown) => {
        onFailed?.(failure);
        await showFailure(failure);
        return false;
      },
    );
    setBusy(false);
    return isDone;
  };

  return { isBusy, run };
}
