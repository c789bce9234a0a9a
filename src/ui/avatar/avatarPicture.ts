import { AppConfig } from '@/core/settings/config';
import { dropPicture, keepPicture, keptPicture } from '@/platform/files/pictures';

const LOCAL = /^(file|content|blob|data):/;

const downloads = new Map<string, Promise<string>>();
/** The address of each picture that was shown, by its file name. */
const found = new Map<string, string>();

/** The last part of a path, made safe as a file name. */
function nameOf(source: string) {
  const name = encodeURIComponent(source.split(/[/\\]/).pop() ?? '');
  return /^\.*$/.test(name) ? null : name;
}

function download(name: string, source: string) {
  const running = downloads.get(name);
  if (running) return running;
  const started = keepPicture(name, AppConfig.FILES_URL + source).finally(() =>
    downloads.delete(name),
  );
  downloads.set(name, started);
  return started;
}

/** The address of a picture that was shown before. Lists then show it at once, not the initials. */
export const foundAvatar = (source: string) => found.get(nameOf(source) ?? '') ?? null;

/** The address at which a user's picture can be shown, or nothing when there is none to show. */
export async function findAvatar(source: string) {
  const name = nameOf(source);
  if (!name || source.includes('.svg')) return null;
  const kept = keptPicture(name);
  const address = kept ?? (LOCAL.test(source) ? source : await download(name, source));
  found.set(name, address);
  return address;
}

/** Drops the stored picture, so that it is downloaded again when it is next shown. */
export function forgetAvatar(source: string) {
  const name = nameOf(source);
  if (!name) return;
  found.delete(name);
  dropPicture(name);
}
