import { handleError } from '../failures/errorHandler';
import { isUnanswered } from '../http/apiError';
import { tryAgain } from '../tryAgain';

const RETRY_MS = 5000;

interface Steps<Result> {
  read: () => Promise<Result>;
  take: (result: Result) => void;
  failed?: (failure: unknown) => void;
}

/**
 * Reads something each time it may have changed. Only the latest reading counts, and it is tried
 * again until it is answered.
 */
export class LatestReading<Result> {
  private turn = 0;
  private dropNext?: () => void;

  constructor(private readonly steps: Steps<Result>) {}

  async begin(isAgain = false): Promise<void> {
    const { read, take, failed } = this.steps;
    this.end();
    const { turn } = this;
    try {
      const result = await read();
      if (turn === this.turn) take(result);
    } catch (failure) {
      if (turn !== this.turn) return;
      if (!isAgain || !isUnanswered(failure)) handleError(failure);
      failed?.(failure);
      if (isUnanswered(failure)) this.beginIn(RETRY_MS, true);
    }
  }

  beginIn(delayMs: number, isAgain = false) {
    this.dropNext = tryAgain(() => void this.begin(isAgain), delayMs);
  }

  /** Drops the reading that is under way, or the next one. */
  end() {
    this.turn += 1;
    this.dropNext?.();
  }
}
