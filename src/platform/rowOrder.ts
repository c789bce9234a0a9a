import { VelocityTracker } from '@shopify/flash-list/dist/recyclerview/helpers/VelocityTracker';
import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

// Rows that are used again lie in any order. A phone reads them by their place on the screen, but
// a browser's tab key and its screen readers go by the order of the page. Moving them there costs
// frames, so it is done once the list has come to rest, a few rows at a time.

const STEPS = 8;
const MOVED_IN_A_STEP = 2;
const STEP_MS = 16;

const manager = RecyclerViewManager.prototype;
type Manager = typeof manager;
const { getRenderStack, updateScrollOffset } = manager;
const { computeVelocity } = VelocityTracker.prototype;

/** How many steps a list has left; all of them while it is moving. */
const stepsLeft = new WeakMap<Manager, number>();
/** The rows of a list by their keys, as they follow each other in the page. */
const sequence = new WeakMap<Manager, string[]>();

// A row that is moved between the press of the mouse and its release gets no click.
let isPressed = false;
if (typeof window !== 'undefined') {
  const follow = ({ type }: Event) => {
    isPressed = type === 'pointerdown';
  };
  for (const type of ['pointerdown', 'pointerup', 'pointercancel']) {
    window.addEventListener?.(type, follow, true);
  }
}

manager.updateScrollOffset = function watchingMoves(this: Manager, offset, velocity) {
  const changed = updateScrollOffset.call(this, offset, velocity);
  if (!velocity) return changed;
  const left = velocity.x || velocity.y ? STEPS + 1 : stepsLeft.get(this);
  if (!left) return changed;
  stepsLeft.set(this, left - 1);
  // What it returns makes the list draw itself.
  return changed ?? (left <= STEPS ? this.computeVisibleIndices() : undefined);
};

manager.getRenderStack = function inOrder(this: Manager) {
  const stack = getRenderStack.call(this);
  const left = stepsLeft.get(this) ?? 0;
  const present = new Set((sequence.get(this) ?? []).filter((key) => stack.has(key)));
  for (const key of stack.keys()) present.add(key);
  let keys = [...present];
  if (!isPressed && left < STEPS) {
    const sorted = [...stack].sort(([, one], [, other]) => one.index - other.index);
    const most = left > 0 ? MOVED_IN_A_STEP : sorted.length;
    const moved = moveDown(
      keys,
      sorted.map(([key]) => key),
      most,
    );
    if (moved < most) stepsLeft.delete(this);
  }
  sequence.set(this, keys);
  return new Map(keys.map((key) => [key, stack.get(key)!]));
};

/** Brings keys into order. They only move down: to put one up, React moves all that it passes. */
function moveDown(keys: string[], sorted: string[], most: number) {
  let moved = 0;
  let lowest = -1;
  for (const [place, key] of sorted.entries()) {
    const from = keys.indexOf(key);
    if (from < lowest && moved < most) {
      keys.splice(from, 1);
      keys.splice(keys.indexOf(sorted[place - 1]!) + 1, 0, key);
      moved += 1;
    }
    lowest = Math.max(lowest, keys.indexOf(key));
  }
  return moved;
}

/** A list that has come to rest is told so again for each step. */
const steps = new WeakMap<object, ReturnType<typeof setTimeout>>();

VelocityTracker.prototype.computeVelocity = function stepByStep(
  this: VelocityTracker<unknown>,
  offset,
  last,
  isHorizontal,
  tell,
) {
  clearTimeout(steps.get(this));
  computeVelocity.call(this, offset, last, isHorizontal, (velocity, isAtRest) => {
    const step = (left: number) => {
      tell(velocity, isAtRest);
      if (isAtRest && left > 0) steps.set(this, setTimeout(step, STEP_MS, left - 1));
    };
    step(STEPS);
  });
};
