import { isIOS } from '@/core/isIOS';
import { totalMemory } from '@/platform/device/device';

const MEGABYTE = 1_000_000;
const LITTLE_MEGABYTES = 2000;

/**
 * Whether a pager of lists keeps them all. An Android phone with little memory keeps only the list
 * of the open page, and reads it again each time that page is opened.
 */
export const holdsAllPages = (memory = totalMemory, isApple = isIOS) =>
  isApple || Math.round((memory ?? 0) / MEGABYTE) > LITTLE_MEGABYTES;
