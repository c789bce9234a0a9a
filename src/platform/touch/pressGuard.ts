/** Two presses as close as this in time and place are one double tap. */
const DOUBLE_TAP_MS = 300;
const SAME_PLACE = 24;
/** How long a person needs to see what has come under his finger. */
const READING_MS = 1000;

/** What a finger's press and a browser's click have in common. */
interface PressEvent {
  timeStamp: number;
  /** In a browser a key comes without it. */
  nativeEvent?: { timestamp?: number; pageX?: number; pageY?: number; detail?: number };
}

interface Press {
  control: string;
  /** When the finger left the glass. A busy app hears of it later. */
  at: number;
  x?: number;
  y?: number;
}

let last: Press | undefined;
let lastHandledAt = -Infinity;
let formerAt = -Infinity;

/**
 * Whether a control takes a press. The second tap of a double tap was meant for what stood there
 * before, so it is dropped wherever it lands: on the same control, on one that has appeared there,
 * or on one that was uncovered. A control that `repeats` takes every tap that began on itself.
 */
export function takesPress(control: string, event?: PressEvent, repeats = false) {
  // A keyboard and a screen reader press what they name, wherever it lies.
  formerAt = -Infinity;
  if (event && !isByPointer(event)) return true;
  const press: Press = {
    control,
    at: event?.nativeEvent?.timestamp ?? event?.timeStamp ?? performance.now(),
    x: event?.nativeEvent?.pageX,
    y: event?.nativeEvent?.pageY,
  };
  const before = last;
  const beforeHandledAt = lastHandledAt;
  last = press;
  lastHandledAt = performance.now();
  if (!before) return true;
  const elsewhere = isElsewhere(before, press);
  if (!elsewhere) formerAt = beforeHandledAt;
  if (press.at - before.at > DOUBLE_TAP_MS) return true;
  if (repeats && before.control === control) return true;
  return elsewhere ?? repeats;
}

/** Nobody can have read yet what has been there only since then. */
export const isUnread = (since: number) => performance.now() - since < READING_MS;

/** Whether what changes now may be the work of a press, and not of what was typed since. */
export const hasJustPressed = () => isUnread(lastHandledAt);

/**
 * Whether the press that is being handled was meant for what stood there before: the finger has not
 * moved since, and nobody can have read what has come under it, by its own press unless told when.
 */
export const isMeantForFormer = (shownAt = formerAt) => formerAt > -Infinity && isUnread(shownAt);

/** When the press before the one that is being handled fell on the same place, if it did. */
export const formerPressAt = () => formerAt;

const isByPointer = ({ nativeEvent }: PressEvent) =>
  nativeEvent?.pageX !== undefined && nativeEvent.detail !== 0;

/** Nothing where a place is not known: the native rows of iOS do not tell it. */
function isElsewhere(one: Press, other: Press) {
  if (one.x === undefined || other.x === undefined) return undefined;
  return Math.hypot(one.x - other.x, (one.y ?? 0) - (other.y ?? 0)) > SAME_PLACE;
}
