import { AppConfig } from '@/core/settings/config';
import { dropPicture, keepPicture, keptPicture } from '@/platform/pictures';

const LOCAL = /^(file|content|blob|data):/;

const downloads = new Map<string, Promise<string>>();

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

/** The address at which a user's picture can be shown, or nothing when there is none to show. */
export async function findAvatar(source: string) {
  const name = nameOf(source);
  if (!name || source.includes('.svg')) return null;
  const kept = keptPicture(name);
  if (kept) return kept;
  return LOCAL.test(source) ? source : download(name, source);
}

/** Makes the next look at this picture download it again. */
export function forgetAvatar(source: string) {
  const name = nameOf(source);
  if (name) dropPicture(name);
}
