/** Two presses as close as this in time and place are one double tap. */
const DOUBLE_TAP_MS = 300;
const SAME_PLACE = 24;

/** What a finger's press and a browser's click have in common. */
interface PressEvent {
  timeStamp: number;
  nativeEvent?: {
    /** When the finger left the glass. A busy app hears of it later. */
    timestamp?: number;
    pageX?: number;
    pageY?: number;
    /** A browser counts the clicks of a double click; a key is 0. */
    detail?: number;
  };
}

interface Press {
  control: string;
  at: number;
  x?: number;
  y?: number;
}

let last: Press | undefined;

/**
 * Whether a control takes a press. The second tap of a double tap was meant for what stood there
 * before, so it presses nothing, wherever it lands.
 */
export function takesPress(control: string, event?: PressEvent) {
  const { timestamp, pageX, pageY, detail } = event?.nativeEvent ?? {};
  const at = timestamp ?? event?.timeStamp ?? performance.now();
  const press: Press = { control, at, x: pageX, y: pageY };
  const before = last;
  last = press;
  if (!before || (detail !== undefined && detail < 2)) return true;
  return press.at - before.at > DOUBLE_TAP_MS || !isSamePlace(before, press);
}

function isSamePlace(one: Press, other: Press) {
  // The native rows of iOS do not tell their place.
  if (one.x === undefined || other.x === undefined) return one.control === other.control;
  return Math.hypot(one.x - other.x, (one.y ?? 0) - (other.y ?? 0)) <= SAME_PLACE;
}
