export const ROW_HEIGHT = 40;

/** A wheel has stopped when no scroll event has come for this long. */
const REST_MS = 120;

interface RowList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => void;
}

/** Scrolls a wheel to its value's row, and tells whether the user or this scrolling moved it. */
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

  /** Returns the row that the user has turned to; undefined if the wheel scrolled by itself. */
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
