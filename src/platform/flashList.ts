import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

export * from '@shopify/flash-list';

// Rows that are used again lie in any order. A phone reads them by their place on the screen, but
// a browser's tab key and its screen readers go by the order of the page.
const rows = RecyclerViewManager.prototype;
const { getRenderStack } = rows;
rows.getRenderStack = function inOrder(this: typeof rows) {
  const stack = [...getRenderStack.call(this)];
  return new Map(stack.sort(([, one], [, other]) => one.index - other.index));
};
