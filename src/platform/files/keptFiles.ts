import { type KeptFile, keptFolders, safeFileName } from './keptFile';

/** The store of this page that lasts: one for each folder, with an address for each name. */
const storeOf = (folder: KeptFile['folder']) => caches.open(`kept-${folder}`);
const keyOf = ({ name }: KeptFile) => `/kept/${encodeURIComponent(safeFileName(name))}`;

/** Stops the downloads that are under way. */
let arrivals = new AbortController();

const find = async (kept: KeptFile) => (await storeOf(kept.folder)).match(keyOf(kept));

async function addressOf(kept: KeptFile) {
  const found = await find(kept);
  if (!found) throw new Error('There is no such file');
  return URL.createObjectURL(await found.blob());
}

export async function isKept(kept: KeptFile) {
  return (await find(kept)) !== undefined;
}

/**
 * Downloads a file and keeps it, in place of an older one of its name; answers with its address on
 * the phone. `onProgress` hears how much has arrived, from 0 to 1.
 */
export async function keepFile(
  kept: KeptFile,
  url: string,
  onProgress?: (arrived: number) => void,
) {
  const { signal } = arrivals;
  const blob = await download(url, signal, onProgress);
  await (await storeOf(kept.folder)).put(keyOf(kept), new Response(blob));
  return URL.createObjectURL(blob);
}

const download = (url: string, signal: AbortSignal, onProgress?: (arrived: number) => void) =>
  new Promise<Blob>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = 'blob';
    request.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onProgress?.(loaded / total);
    };
    request.onload = () => {
      if (request.status >= 200 && request.status < 300) resolve(request.response as Blob);
      else reject(new Error(`The answer was ${request.status}`));
    };
    request.onerror = () => reject(new Error('The connection broke'));
    request.onabort = () => reject(new Error('The file is not wanted any more'));
    const abort = () => request.abort();
    signal.addEventListener('abort', abort);
    request.onloadend = () => signal.removeEventListener('abort', abort);
    request.open('GET', url);
    request.send();
  });

/** What runs no scripts. Anything else would run them as this page's own, with all it may read. */
const HARMLESS = /^(image\/(?!svg)|audio\/|video\/|application\/pdf\b|text\/plain\b)/;

/** Shows a kept file in a program that can read it; rejects when there is none. */
export async function openFile(kept: KeptFile) {
  const type = (await find(kept))?.headers.get('content-type') ?? '';
  if (!HARMLESS.test(type)) return save(kept);
  if (!window.open(await addressOf(kept))) throw new Error('Nothing opened the file');
}

async function save(kept: KeptFile) {
  const link = document.createElement('a');
  link.href = await addressOf(kept);
  link.download = safeFileName(kept.name);
  link.click();
}

/** A browser saves a copy where the phone shares one. */
export async function shareFiles(files: KeptFile[]) {
  for (const kept of files) await save(kept);
}

export async function dropFile(kept: KeptFile) {
  await (await storeOf(kept.folder)).delete(keyOf(kept));
}

/** The bytes that all kept files take. */
export async function keptBytes() {
  let bytes = 0;
  for (const store of await Promise.all(keptFolders.map(storeOf))) {
    for (const file of await store.matchAll()) bytes += (await file.blob()).size;
  }
  return bytes;
}

/** Drops all kept files but those that the phone does not let go. */
export async function dropAllFiles() {
  await Promise.all(keptFolders.map((folder) => caches.delete(`kept-${folder}`)));
}

/** Names the picked files that outlast a session. A browser's outlast it anyway. */
export function needPicked(_paths: string[]) {}

/** Drops what belongs to a session that has ended, and what is still on its way. */
export async function dropKeptFiles() {
  arrivals.abort();
  arrivals = new AbortController();
  // Tests in Node have no such store.
  if (typeof caches !== 'undefined') await caches.delete('kept-session');
}
