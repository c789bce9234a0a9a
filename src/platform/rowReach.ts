import { ConsecutiveNumbers } from '@shopify/flash-list/dist/recyclerview/helpers/ConsecutiveNumbers';
import {
  type RVEngagedIndicesTracker,
  RVEngagedIndicesTrackerImpl,
} from '@shopify/flash-list/dist/recyclerview/helpers/EngagedIndicesTracker';

// A long list draws rows before they come into sight, and a page that arrives has many in reach at
// once. They join one after the other while the list is scrolled, or that frame would be a long one.

/** Pixels above and below the window whose rows are always drawn. */
const NEAR = 200;
/** In a frame: more than the fastest scroll passes. */
const MOST_JOINING = 2;

const tracker = RVEngagedIndicesTrackerImpl.prototype;
const { updateScrollOffset } = tracker;

tracker.updateScrollOffset = function oneByOne(
  this: RVEngagedIndicesTracker & { engagedIndices: ConsecutiveNumbers },
  offset,
  velocity,
  layouts,
) {
  const drawn = this.engagedIndices;
  const reach = updateScrollOffset.call(this, offset, velocity, layouts);
  if (!reach) return undefined;
  const { width, height } = layouts.getWindowsSize();
  const end = offset + (layouts.isHorizontal() ? width : height);
  const near = layouts.getVisibleLayouts(offset - NEAR, end + NEAR);
  const hasJumped = drawn.endIndex < near.startIndex || drawn.startIndex > near.endIndex;
  const { startIndex, endIndex } = hasJumped ? near : drawn;
  const joining = velocity?.x || velocity?.y ? MOST_JOINING : 0;
  const rows = new ConsecutiveNumbers(
    Math.max(reach.startIndex, Math.min(near.startIndex, startIndex - joining)),
    Math.min(reach.endIndex, Math.max(near.endIndex, endIndex + joining)),
  );
  this.engagedIndices = rows;
  return rows.equals(drawn) ? undefined : rows;
};
