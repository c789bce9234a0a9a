/** Something that waits: when it is over, its timers and listeners are too. */
export class Step {
  isOver = false;
  private readonly ends: (() => void)[] = [];

  after(delayMs: number, act: () => void) {
    if (this.isOver) return;
    const timer = setTimeout(act, delayMs);
    this.ends.push(() => clearTimeout(timer));
  }

  /** Takes over the way to stop listening. */
  keep(stop: () => void) {
    if (this.isOver) stop();
    else this.ends.push(stop);
  }

  end() {
    this.isOver = true;
    for (const end of this.ends.splice(0)) end();
  }
}
