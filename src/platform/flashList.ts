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
const ordered = new WeakSet<Manager>();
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

manager.getRenderStack = function inOrder(this: Manager) {
  const stack = getRenderStack.call(this);
  if (!isPressed && moving.has(this)) ordered.delete(this);
  else if (!isPressed) ordered.add(this);
  if (!ordered.has(this)) return stack;
  return new Map([...stack].sort(([, one], [, other]) => one.index - other.index));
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
