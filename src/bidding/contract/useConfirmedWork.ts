import { wantsConfirmation } from '@/core/orders/changeOrder';
import { useWork } from '@/ui/useWork';

/**
 * Runs a request that the server may refuse until the user has confirmed it, because the writer has
 * not delivered final files. `ask` asks the user and resolves with the answer.
 */
export function useConfirmedWork(onFailed?: () => void) {
  const { isBusy, run } = useWork();

  /** Resolves with whether the work is done. */
  const runConfirmed = async (
    work: (confirmed: boolean) => Promise<unknown>,
    ask: () => Promise<boolean>,
  ) => {
    let isWanted = true;
    const hasWorked = await run(async () => {
      try {
        await work(false);
      } catch (failure) {
        if (!wantsConfirmation(failure)) throw failure;
        isWanted = await ask();
        if (isWanted) await work(true);
      }
    }, onFailed);
    return hasWorked && isWanted;
  };

  return { isBusy, runConfirmed };
}
