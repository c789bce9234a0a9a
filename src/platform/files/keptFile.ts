/** Files in "files" stay until the user deletes them, those in "session" until the session ends. */
export const keptFolders = ['files', 'session'] as const;

/** A file that the app keeps on the phone. */
export interface KeptFile {
  folder: (typeof keptFolders)[number];
  name: string;
}

/**
 * Characters that could leave the folder, cut the name short or reverse the text after them, and
 * those that Android refuses in the address of a file to open.
 */
const UNSAFE = /[[\]|\u0000-\u001f\u007f-\u009f\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069/\\]/g;
/** Less than file systems allow, to leave space for what the app adds to a name. */
const MOST_BYTES = 200;
const MOST_EXTENSION_LETTERS = 12;

const bytesOf = (text: string) => new TextEncoder().encode(text).length;

/** Turns a name from outside into a valid file name. Blanks stay, and so does the extension. */
export function safeFileName(name: string) {
  const safe = name.replace(UNSAFE, '_');
  if (/^\.{0,2}$/.test(safe)) return '_';
  if (bytesOf(safe) <= MOST_BYTES) return safe;
  const dot = safe.lastIndexOf('.');
  const extension = dot > 0 && safe.length - dot <= MOST_EXTENSION_LETTERS ? safe.slice(dot) : '';
  let stem = '';
  let room = MOST_BYTES - bytesOf(extension);
  for (const letter of safe.slice(0, safe.length - extension.length)) {
    room -= bytesOf(letter);
    if (room < 0) break;
    stem += letter;
  }
  return stem + extension;
}
