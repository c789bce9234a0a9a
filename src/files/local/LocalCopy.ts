import { useSyncExternalStore } from 'react';
import { sameSessionLater } from '@/core/auth/session';
import { ValueSubject } from '@/core/live/subject';
import type { KeptFile } from '@/platform/files/keptFile';
import { dropAllFiles, dropFile, isKept, keepFile } from '@/platform/files/keptFiles';

/** The copy of one file on the phone. All cards of a file share it, so it is written once. */
export class LocalCopy {
  /** Whether the file is on the phone; during its download, the percent that has arrived. */
  readonly changes = new ValueSubject<boolean | number>(false);
  private static readonly all = new Map<string, LocalCopy>();

  /** The running download; cleared when the file is deleted. */
  private arriving?: object;

  private constructor(readonly kept: KeptFile) {}

  static of(kept: KeptFile) {
    const key = `${kept.folder}/${kept.name}`;
    const copy = this.all.get(key) ?? new LocalCopy(kept);
    this.all.set(key, copy);
    return copy;
  }

  /** Deletes everything that the app has downloaded. */
  static async dropAll() {
    await dropAllFiles();
    await Promise.all([...this.all.values()].map((copy) => copy.check()));
  }

  get isArriving() {
    return typeof this.changes.value === 'number';
  }

  /** Looks at the phone, where the file may have been deleted since. */
  async check() {
    const isThere = await isKept(this.kept).catch(() => false);
    if (!this.isArriving) this.changes.next(isThere);
    return isThere;
  }

  /** Resolves with whether the file is there for the user who asked for it. */
  async fetch(findLink: () => Promise<string>) {
    const isSameSession = sameSessionLater();
    const own = {};
    this.arriving = own;
    this.changes.next(0);
    let isThere = false;
    try {
      const link = await findLink();
      await keepFile(this.kept, link, (arrived) =>
        this.changes.next(Math.round(100 * Math.min(arrived, 1))),
      );
      isThere = isSameSession() && this.arriving === own;
      if (!isThere) await dropFile(this.kept);
    } catch (failure) {
      // After signing out or deleting the file a failure does not matter.
      if (isSameSession() && this.arriving === own) throw failure;
    } finally {
      this.changes.next(isThere);
    }
    return isThere;
  }

  async drop() {
    this.arriving = undefined;
    await dropFile(this.kept);
    this.changes.next(false);
  }
}

export const useLocalCopy = ({ changes }: LocalCopy) =>
  useSyncExternalStore(
    (listener) => changes.subscribe(listener),
    () => changes.value,
  );
