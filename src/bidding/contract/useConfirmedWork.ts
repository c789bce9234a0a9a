import { wantsConfirmation } from '@/core/orders/changeOrder';
import { useWork } from '@/ui/useWork';

/**
 * Runs work that the server does only once it has been confirmed, while the writer has delivered
 * nothing final. `ask` puts the question and resolves with the answer.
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
