import { logged } from '@/core/log';
import { diskSpace } from '@/platform/files/diskSpace';
import { keptBytes } from '@/platform/files/keptFiles';

/** In bytes. Figures that the phone does not report are missing. */
interface StorageFigures {
  appCache?: number;
  otherApps?: number;
  free?: number;
  total?: number;
}

const orNothing = logged('Measure the storage');

/** How full the phone is, and how much of that the app has downloaded. */
export async function readStorage(): Promise<StorageFigures> {
  const [cache, disk] = await Promise.all([
    keptBytes().catch(orNothing),
    diskSpace().catch(orNothing),
  ]);
  const appCache = cache ?? undefined;
  const free = disk?.free ?? undefined;
  const total = disk?.total ?? undefined;
  const areAllKnown = appCache !== undefined && free !== undefined && total !== undefined;
  const otherApps = areAllKnown ? Math.max(total - free - appCache, 0) : undefined;
  return { appCache, otherApps, free, total };
}
