import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { open } from 'react-native-file-viewer-turbo';

/** Letters with which a name would leave its folder. */
const UNSAFE = /[\u0000-\u001f/\\]/g;

/** They have a folder of their own: other libraries keep things beside it. */
const folder = new Directory(Paths.document, 'kept');

const fileOf = (name: string) => new File(folder, name.replace(UNSAFE, '_'));

/** Stops the downloads that are under way. */
let arrivals = new AbortController();

/** The address of the file kept under a name, or nothing. */
export function keptFile(name: string) {
  const file = fileOf(name);
  return file.exists ? file.uri : null;
}

/**
 * Downloads a file and keeps it under a name, in place of an older one; answers with its address
 * on the phone. `onProgress` hears how much has arrived, from 0 to 1.
 */
export async function keepFile(
  name: string,
  url: string,
  onProgress?: (arrived: number) => void,
): Promise<string> {
  // What breaks off on the way must never be found under the file's own name.
  const arriving = fileOf(`${name}.part`);
  const { signal } = arrivals;
  try {
    folder.create({ intermediates: true, idempotent: true });
    await File.downloadFileAsync(url, arriving, {
      idempotent: true,
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => {
        if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
      },
    });
    if (signal.aborted) throw new Error('The file is not wanted any more');
    const file = fileOf(name);
    await arriving.move(file, { overwrite: true });
    return file.uri;
  } catch (failure) {
    if (arriving.exists) arriving.delete();
    throw failure;
  }
}

/** Shows a kept file in a program that can read it; rejects when there is none. */
export async function openFile(name: string) {
  const path = decodeURIComponent(fileOf(name).uri.replace('file://', ''));
  await open(path, { showOpenWithDialog: true });
}

export async function shareFile(name: string) {
  await shareAsync(fileOf(name).uri);
}

/** Drops all of them, and what is still on its way. */
export async function dropKeptFiles() {
  arrivals.abort();
  arrivals = new AbortController();
  if (folder.exists) folder.delete();
}

export function dropFile(name: string) {
  const file = fileOf(name);
  if (file.exists) file.delete();
}
