import { type KeptFile, keptFolders, safeFileName } from './keptFile';

/** The browser's cache storage: one cache for each folder, with one entry for each name. */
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
 * Downloads a file and keeps it, in place of an older one of the same name. Resolves with an
 * address that shows it. `onProgress` is called with the part that has arrived, from 0 to 1.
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

/** Types that cannot run scripts. Scripts in other files would have all rights of this page. */
const HARMLESS = /^(image\/(?!svg)|audio\/|video\/|application\/pdf\b|text\/plain\b)/;

/** Opens a kept file in a new tab if its type is harmless, else saves it. */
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

export async function dropAllFiles() {
  await Promise.all(keptFolders.map((folder) => caches.delete(`kept-${folder}`)));
}

/** Sets which picked files are kept when a session ends. A browser keeps all of them. */
export function keepPicked(_paths: string[]) {}

/** Deletes the files of a session that has ended, and stops its downloads. */
export async function dropSessionFiles() {
  arrivals.abort();
  arrivals = new AbortController();
  // Tests in Node have no such store.
  if (typeof caches !== 'undefined') await caches.delete('kept-session');
}
