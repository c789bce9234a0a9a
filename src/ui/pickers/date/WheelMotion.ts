export const ROW_HEIGHT = 40;

/** A wheel has stopped when no scroll event has come for this long. */
const REST_MS = 120;

interface RowList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => void;
}

/** Keeps a wheel's rows in step with its value, and tells the user's turns from its own. */
export class WheelMotion {
  private list: RowList | null = null;
  private offset: number;
  private touched = false;
  private rollsByItself = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private row: number) {
    this.offset = row * ROW_HEIGHT;
  }

  attach(list: RowList | null) {
    this.list = list;
  }

  /** The row that belongs in the middle; the wheel rolls there once it is at rest. */
  show(row: number) {
    this.row = row;
    this.restSoon();
  }

  touch() {
    this.touched = true;
    this.rollsByItself = false;
  }

  release() {
    this.touched = false;
    this.restSoon();
  }

  /** The row that the user has turned to, if it was the user. */
  scrolled(offset: number) {
    this.offset = offset;
    this.restSoon();
    return this.rollsByItself ? undefined : Math.round(offset / ROW_HEIGHT);
  }

  stop() {
    clearTimeout(this.timer);
  }

  private restSoon() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.rest(), REST_MS);
  }

  private rest() {
    if (this.touched) return;
    const offset = this.row * ROW_HEIGHT;
    this.rollsByItself = Math.abs(this.offset - offset) > 1;
    if (this.rollsByItself) this.list?.scrollToOffset({ offset, animated: true });
  }
}
