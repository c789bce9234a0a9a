/** Two presses as close as this in time and place are one double tap. */
const DOUBLE_TAP_MS = 300;
const SAME_PLACE = 24;
/** How long a person needs to see what has come under his finger. */
export const READING_MS = 1000;

/** What a finger's press and a browser's click have in common. */
interface PressEvent {
  timeStamp: number;
  nativeEvent: { timestamp?: number; pageX?: number; pageY?: number; detail?: number };
}

interface Press {
  control: string;
  /** When the finger left the glass. A busy app hears of it later. */
  at: number;
  x?: number;
  y?: number;
}

let last: Press | undefined;
/** The last one on another control than the latest. */
let lastElsewhere: Press | undefined;

interface PressRules {
  /** Takes every tap that began on itself. */
  repeats?: boolean;
  /** Ends or deletes something, so it takes no slow second tap either. */
  isWeighty?: boolean;
}

/**
 * Whether a control takes a press. The second tap of a double tap was meant for what stood there
 * before, so it is dropped wherever it lands: on the same control, on one that has appeared there,
 * or on one that was uncovered.
 */
export function takesPress(
  control: string,
  event?: PressEvent,
  { repeats = false, isWeighty = false }: PressRules = {},
) {
  // A keyboard and a screen reader press what they name, wherever it lies.
  if (event && !isByPointer(event)) return true;
  const press: Press = {
    control,
    at: event ? (event.nativeEvent.timestamp ?? event.timeStamp) : performance.now(),
    x: event?.nativeEvent.pageX,
    y: event?.nativeEvent.pageY,
  };
  const before = last;
  last = press;
  if (before?.control !== control) lastElsewhere = before;
  const isUnread = lastElsewhere && press.at - lastElsewhere.at < READING_MS;
  if (isWeighty && isUnread && !isElsewhere(lastElsewhere, press)) return false;
  if (!before || press.at - before.at > DOUBLE_TAP_MS) return true;
  if (repeats && before.control === control) return true;
  return isElsewhere(before, press) ?? repeats;
}

const isByPointer = ({ nativeEvent: { pageX, detail } }: PressEvent) =>
  pageX !== undefined && detail !== 0;

/** Nothing where a place is not known: the native rows of iOS do not tell it. */
function isElsewhere(one: Press | undefined, other: Press) {
  if (one?.x === undefined || other.x === undefined) return undefined;
  return Math.hypot(one.x - other.x, (one.y ?? 0) - (other.y ?? 0)) > SAME_PLACE;
}
