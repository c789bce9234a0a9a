import { wantsConfirmation } from '@/core/orders/changeOrder';
import { useWork } from '@/ui/useWork';

/**
 * Runs work that the server does only once it has been confirmed, while the writer has delivered
 * nothing final. `ask` puts the question and resolves with the answer.
 */
export function useConfirmedWork(onFailed?: () => void) {
  const { isBusy, run } = useWork();

  const attempt = async (work: (confirmed: boolean) => Promise<unknown>, confirmed: boolean) => {
    let isAsked = false;
    const isDone = await run(async () => {
      try {
        await work(confirmed);
      } catch (failure) {
        if (!wantsConfirmation(failure)) throw failure;
        isAsked = true;
      }
    }, onFailed);
    if (isAsked) return 'asked';
    return isDone ? 'done' : 'failed';
  };

  const runConfirmed = async (
    work: (confirmed: boolean) => Promise<unknown>,
    ask: () => Promise<boolean>,
  ) => {
    const outcome = await attempt(work, false);
    if (outcome !== 'asked') return outcome;
    return (await ask()) ? attempt(work, true) : 'refused';
  };

  return { isBusy, runConfirmed };
}
