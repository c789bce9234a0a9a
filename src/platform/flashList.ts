import { ConsecutiveNumbers } from '@shopify/flash-list/dist/recyclerview/helpers/ConsecutiveNumbers';
import {
  type RVEngagedIndicesTracker,
  RVEngagedIndicesTrackerImpl,
} from '@shopify/flash-list/dist/recyclerview/helpers/EngagedIndicesTracker';
import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

export * from '@shopify/flash-list';

/** The library's own part that decides which rows of a list are drawn. */
const manager = RecyclerViewManager.prototype;
type Manager = typeof manager;
const { getRenderStack, updateScrollOffset, updateLayoutParams, modifyChildrenLayout } = manager;

// Rows that are used again lie in any order. A phone reads them by their place on the screen, but
// a browser's tab key and its screen readers go by the order of the page. Moving them there costs
// frames, so it is done once the list has come to rest.
const moving = new WeakSet<Manager>();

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
  if (velocity.x || velocity.y) {
    moving.add(this);
    return changed;
  }
  const hasStopped = moving.delete(this);
  // What it returns makes the list draw itself.
  return changed ?? (hasStopped ? this.computeVisibleIndices() : undefined);
};

/** The rows of each list by their keys, as they follow each other in the page. */
const sequence = new WeakMap<Manager, string[]>();

manager.getRenderStack = function inOrder(this: Manager) {
  const stack = getRenderStack.call(this);
  const before = sequence.get(this) ?? [];
  const keys =
    isPressed || moving.has(this)
      ? [...new Set([...before.filter((key) => stack.has(key)), ...stack.keys()])]
      : [...stack].sort(([, one], [, other]) => one.index - other.index).map(([key]) => key);
  sequence.set(this, keys);
  return new Map(keys.map((key) => [key, stack.get(key)!]));
};

// A browser measures nothing in a screen that another one covers. Rows without a height would all
// fit into the window, and all of them would be drawn.
const covered = new WeakSet<Manager>();

manager.updateLayoutParams = function unlessCovered(this: Manager, window, firstItemOffset) {
  const isCovered = this.hasLayout() && !window.width && !window.height;
  if (isCovered) covered.add(this);
  else covered.delete(this);
  if (!isCovered) updateLayoutParams.call(this, window, firstItemOffset);
};

manager.modifyChildrenLayout = function unlessCovered(this: Manager, measured, length) {
  return modifyChildrenLayout.call(this, covered.has(this) ? [] : measured, length);
};

/** Pixels above and below the window whose rows are always drawn. */
const NEAR = 200;
/** More rows than the fastest scroll takes in a frame, and few enough to draw in one. */
const MOST_AT_ONCE = 2;

// A page that arrives has many rows in reach. Those further away join one after the other as the
// list is scrolled, or else its first frame would be a long one.
const rowsInReach = RVEngagedIndicesTrackerImpl.prototype.updateScrollOffset;

RVEngagedIndicesTrackerImpl.prototype.updateScrollOffset = function oneByOne(
  this: RVEngagedIndicesTracker & { engagedIndices: ConsecutiveNumbers },
  offset,
  velocity,
  layouts,
) {
  const drawn = this.engagedIndices;
  const reach = rowsInReach.call(this, offset, velocity, layouts);
  if (!reach) return undefined;
  const { width, height } = layouts.getWindowsSize();
  const end = offset + (layouts.isHorizontal() ? width : height);
  const near = layouts.getVisibleLayouts(offset - NEAR, end + NEAR);
  const isFar = drawn.endIndex < near.startIndex || drawn.startIndex > near.endIndex;
  const { startIndex, endIndex } = isFar ? near : drawn;
  const more = velocity?.x || velocity?.y ? MOST_AT_ONCE : 0;
  const rows = new ConsecutiveNumbers(
    Math.max(reach.startIndex, Math.min(near.startIndex, startIndex - more)),
    Math.min(reach.endIndex, Math.max(near.endIndex, endIndex + more)),
  );
  this.engagedIndices = rows;
  return rows.equals(drawn) ? undefined : rows;
};
