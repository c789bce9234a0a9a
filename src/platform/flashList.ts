import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';
import './lostRows';
import './rowOrder';
import './rowReach';

export * from '@shopify/flash-list';

/** The library's own part that decides which rows of a list are drawn. */
const manager = RecyclerViewManager.prototype;
type Manager = typeof manager;
const { updateLayoutParams, modifyChildrenLayout } = manager;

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
