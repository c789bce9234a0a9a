/** Two presses as close as this in time and place are one double tap. */
const DOUBLE_TAP_MS = 300;
const SAME_PLACE = 24;

/** What a finger's press and a browser's click have in common. */
interface PressEvent {
  timeStamp: number;
  nativeEvent?: {
    /** When the finger left the screen; a busy app gets the event later. */
    timestamp?: number;
    pageX?: number;
    pageY?: number;
    /** In a browser, the number of the click within a double click; 0 for a key. */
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
export function acceptPress(control: string, event?: PressEvent) {
  const { timestamp, pageX, pageY, detail } = event?.nativeEvent ?? {};
  const at = timestamp ?? event?.timeStamp ?? performance.now();
  const press: Press = { control, at, x: pageX, y: pageY };
  const before = last;
  last = press;
  if (!before || (detail !== undefined && detail < 2)) return true;
  return press.at - before.at > DOUBLE_TAP_MS || !isSamePlace(before, press);
}

function isSamePlace(one: Press, other: Press) {
  // Presses on the native rows of iOS have no position.
  if (one.x === undefined || other.x === undefined) return one.control === other.control;
  return Math.hypot(one.x - other.x, (one.y ?? 0) - (other.y ?? 0)) <= SAME_PLACE;
}
