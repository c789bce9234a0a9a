import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { open } from 'react-native-file-viewer-turbo';
import Share from 'react-native-share';
import { reportFault } from '../measuring/monitoring';
import { type KeptFile, keptFolders, safeFileName } from './keptFile';
import { strictUrl } from './strictUrl';

/** Copies on their way to other apps: only this folder is open to them. */
const SHARED = new Directory(Paths.cache, 'shared');
/** Where the phone's pickers leave copies of what was chosen, such as photos of papers. */
const PICKED = ['ImagePicker', 'ImageManipulator', 'DocumentPicker'];

/** A session's private files are in the cache, because phones may back up the documents. */
const PLACES = { files: Paths.document, session: Paths.cache };

function folderOf(name: KeptFile['folder']) {
  const folder = new Directory(PLACES[name], name);
  folder.create({ intermediates: true, idempotent: true });
  return folder;
}

/** Stops the downloads that are under way. */
let arrivals = new AbortController();

const fileOf = ({ folder, name }: KeptFile) => new File(folderOf(folder), safeFileName(name));

export async function isKept(kept: KeptFile) {
  return fileOf(kept).exists;
}

/**
 * Downloads a file and keeps it, in place of an older one of the same name. Resolves with its
 * address on the phone. `onProgress` is called with the part that has arrived, from 0 to 1.
 */
export async function keepFile(
  kept: KeptFile,
  url: string,
  onProgress?: (arrived: number) => void,
): Promise<string> {
  // An incomplete download must never be found under the file's own name.
  const arriving = new File(Paths.cache, `${randomUUID()}.part`);
  const { signal } = arrivals;
  try {
    const download = File.createDownloadTask(strictUrl(url), arriving, {
      sessionType: 'foreground',
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => {
        if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
      },
    });
    // The promise of a download that was stopped may never settle.
    const stopped = new Promise<never>((_resolve, reject) => {
      const stop = () => reject(new Error('The file is not wanted any more'));
      signal.addEventListener('abort', stop, { once: true });
    });
    await Promise.race([download.downloadAsync(), stopped]);
    const file = fileOf(kept);
    await arriving.move(file, { overwrite: true });
    return file.uri;
  } catch (failure) {
    if (arriving.exists) arriving.delete();
    throw failure;
  }
}

/** Shows a kept file in a program that can read it; rejects when there is none. */
export async function openFile(kept: KeptFile) {
  const path = decodeURIComponent(fileOf(kept).uri.replace('file://', ''));
  await open(path, { showOpenWithDialog: true });
}

/** Hands kept files to other apps; rejects when that fails, not when the user changes their mind. */
export async function shareFiles(files: KeptFile[]) {
  if (SHARED.exists) SHARED.delete();
  SHARED.create({ intermediates: true });
  const urls: string[] = [];
  for (const kept of files) {
    const copy = new File(SHARED, safeFileName(kept.name));
    await fileOf(kept).copy(copy);
    urls.push(copy.uri);
  }
  await Share.open({ urls, failOnCancel: false });
}

export async function dropFile(kept: KeptFile) {
  const file = fileOf(kept);
  if (file.exists) file.delete();
}

/** The bytes that all kept files take. */
export async function keptBytes() {
  return keptFolders.reduce((sum, folder) => sum + (folderOf(folder).size ?? 0), 0);
}

/** Deletes all kept files. One that cannot be deleted stays and is reported. */
export async function dropAllFiles() {
  for (const file of keptFolders.flatMap((folder) => folderOf(folder).list())) {
    try {
      file.delete();
    } catch (failure) {
      reportFault('Drop a kept file', failure as Error);
    }
  }
}

let needed: string[] = [];

/** Sets which picked files are kept when a session ends. */
export function keepPicked(paths: string[]) {
  needed = paths;
}

/** Deletes the files of a session that has ended, and stops its downloads. */
export async function dropSessionFiles() {
  arrivals.abort();
  arrivals = new AbortController();
  folderOf('session').delete();
  if (SHARED.exists) SHARED.delete();
  const picked = PICKED.map((name) => new Directory(Paths.cache, name));
  for (const copy of picked.flatMap((folder) => (folder.exists ? folder.list() : []))) {
    // Compared by name, which is random: an iPhone has more than one address for the same folder.
    if (!needed.some((path) => path.endsWith(`/${copy.name}`))) copy.delete();
  }
}
