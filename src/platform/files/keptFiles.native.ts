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

/** Phones back up their documents, but not what can be fetched again: private papers lie there. */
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
 * Downloads a file and keeps it, in place of an older one of its name; answers with its address on
 * the phone. `onProgress` hears how much has arrived, from 0 to 1.
 */
export async function keepFile(
  kept: KeptFile,
  url: string,
  onProgress?: (arrived: number) => void,
): Promise<string> {
  // What breaks off on the way must never be found under the file's own name.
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
    // A phone may say nothing more of a download that was stopped.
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

/** Drops all kept files but those that the phone does not let go. */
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

/** Names the picked files that outlast a session. */
export function needPicked(paths: string[]) {
  needed = paths;
}

/** Drops what belongs to a session that has ended, and what is still on its way. */
export async function dropKeptFiles() {
  arrivals.abort();
  arrivals = new AbortController();
  folderOf('session').delete();
  if (SHARED.exists) SHARED.delete();
  const picked = PICKED.map((name) => new Directory(Paths.cache, name));
  for (const copy of picked.flatMap((folder) => (folder.exists ? folder.list() : []))) {
    // An iPhone has more than one address for a folder. The names of the copies are random.
    if (!needed.some((path) => path.endsWith(`/${copy.name}`))) copy.delete();
  }
}
