import { isIOS } from '@/core/isIOS';
import { totalMemory } from '@/platform/device/device';

const MEGABYTE = 1_000_000;
const LITTLE_MEGABYTES = 2000;

/**
 * Whether a pager of lists keeps them all. An Android phone with little memory holds only the list
 * of the open page, which is read anew each time its page is opened.
 */
export const holdsAllPages = (memory = totalMemory, isApple = isIOS) =>
  isApple || Math.round((memory ?? 0) / MEGABYTE) > LITTLE_MEGABYTES;
