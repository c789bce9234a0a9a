/** Timers and listeners that end together. */
export class Disposables {
  isDisposed = false;
  private readonly disposals: (() => void)[] = [];

  after(delayMs: number, act: () => void) {
    if (this.isDisposed) return;
    const timer = setTimeout(act, delayMs);
    this.disposals.push(() => clearTimeout(timer));
  }

  /** Calls `stop` when the others end, or at once if they have ended already. */
  add(stop: () => void) {
    if (this.isDisposed) stop();
    else this.disposals.push(stop);
  }

  dispose() {
    this.isDisposed = true;
    for (const stop of this.disposals.splice(0)) stop();
  }
}
