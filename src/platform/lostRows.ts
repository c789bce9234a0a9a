import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const manager = RecyclerViewManager.prototype;
type Manager = typeof manager;
const { getRenderStack } = manager;

const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

// A list that has shrunk, such as under a search, may still hear of rows that it has lost. The
// library throws at that, which ends the app on a phone.

manager.getLayout = function alsoOfLostRows(this: Manager, index) {
  return this.tryGetLayout(index) ?? NOWHERE;
};

manager.getRenderStack = function withoutLostRows(this: Manager) {
  const rows = getRenderStack.call(this);
  const length = this.getDataLength();
  const isWhole = [...rows.values()].every(({ index }) => index < length);
  return isWhole ? rows : new Map([...rows].filter(([, { index }]) => index < length));
};
