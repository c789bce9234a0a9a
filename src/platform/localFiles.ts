interface KeptFile {
  address: string;
  blob: Blob;
}

const kept = new Map<string, KeptFile>();
const arriving = new Set<XMLHttpRequest>();

/** The address of the file kept under a name, or nothing. */
export function keptFile(name: string) {
  return kept.get(name)?.address ?? null;
}

/**
 * Downloads a file and keeps it under a name, in place of an older one; answers with its address
 * on the phone. `onProgress` hears how much has arrived, from 0 to 1.
 */
export function keepFile(name: string, url: string, onProgress?: (arrived: number) => void) {
  return new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = 'blob';
    request.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onProgress?.(loaded / total);
    };
    request.onload = () => {
      if (request.status !== 200) return reject(new Error(`The answer was ${request.status}`));
      const blob = request.response as Blob;
      dropFile(name);
      kept.set(name, { blob, address: URL.createObjectURL(blob) });
      resolve(keptFile(name) ?? '');
    };
    request.onerror = () => reject(new Error('The connection broke'));
    request.onabort = () => reject(new Error('The file is not wanted any more'));
    request.onloadend = () => arriving.delete(request);
    arriving.add(request);
    request.open('GET', url);
    request.send();
  });
}

/** Shows a kept file in a program that can read it; rejects when there is none. */
export async function openFile(name: string) {
  const address = keptFile(name);
  if (!address || !window.open(address)) throw new Error('Nothing opened the file');
}

/** A browser saves a copy where the phone shares one. */
export async function shareFile(name: string) {
  const link = document.createElement('a');
  link.href = keptFile(name) ?? '';
  link.download = name;
  link.click();
}

/** Drops all of them, and what is still on its way. */
export async function dropKeptFiles() {
  for (const name of [...kept.keys()]) dropFile(name);
  for (const request of arriving) request.abort();
}

export function dropFile(name: string) {
  const address = keptFile(name);
  if (address) URL.revokeObjectURL(address);
  kept.delete(name);
}
