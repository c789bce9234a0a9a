import { File, Paths } from 'expo-file-system';
import { strictUrl } from './strictUrl';

/** The address of the picture kept under a name, or nothing. */
export function keptPicture(name: string) {
  const kept = new File(Paths.cache, name);
  return kept.exists ? kept.uri : null;
}

/** Downloads a picture and keeps it under a name. Resolves with its address on the phone. */
export async function keepPicture(name: string, url: string) {
  // An incomplete download must never be found under the picture's own name.
  const arriving = new File(Paths.cache, `${name}.part`);
  try {
    await File.downloadFileAsync(strictUrl(url), arriving, { idempotent: true });
    const kept = new File(Paths.cache, name);
    await arriving.move(kept, { overwrite: true });
    return kept.uri;
  } catch (failure) {
    if (arriving.exists) arriving.delete();
    throw failure;
  }
}

export function dropPicture(name: string) {
  const kept = new File(Paths.cache, name);
  if (kept.exists) kept.delete();
}
