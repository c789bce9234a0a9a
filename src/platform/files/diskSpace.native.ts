import { Paths } from 'expo-file-system';

/** The phone's disk, in bytes; null for what it does not tell. */
export async function diskSpace(): Promise<{ total: number | null; free: number | null }> {
  return { total: Paths.totalDiskSpace, free: Paths.availableDiskSpace };
}
