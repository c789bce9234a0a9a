/** Reads a part of a file. */
type ReadSlice = (start: number, end: number) => Promise<Uint8Array>;

export class BrokenArchive extends Error {}

// A zip file ends with its list of contents and, after that, a record of where the list lies.
const END_RECORD = 0x06054b50;
const END_RECORD_LENGTH = 22;
const MOST_COMMENT_BYTES = 0xffff;
const ENTRY = 0x02014b50;
const ENTRY_LENGTH = 46;
const ENCRYPTED = 1;
/** Room for tens of thousands of names. */
const MOST_LIST_BYTES = 4 * 1024 * 1024;

/**
 * The paths of the files and folders in a zip file, without unpacking it. Rejects with
 * `BrokenArchive` when they cannot be read or a file is encrypted.
 */
export async function archiveNames(size: number, read: ReadSlice): Promise<string[]> {
  const tail = viewOf(await read(Math.max(0, size - END_RECORD_LENGTH - MOST_COMMENT_BYTES), size));
  const end = findEndRecord(tail);
  const listLength = tail.getUint32(end + 12, true);
  const listStart = tail.getUint32(end + 16, true);
  if (listLength > MOST_LIST_BYTES || listStart + listLength > size) throw new BrokenArchive();
  return namesIn(viewOf(await read(listStart, listStart + listLength)));
}

const viewOf = (bytes: Uint8Array) =>
  new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);

function findEndRecord(tail: DataView) {
  for (let at = tail.byteLength - END_RECORD_LENGTH; at >= 0; at--) {
    const isRecord = tail.getUint32(at, true) === END_RECORD;
    // A comment may hold the same four bytes.
    if (isRecord && at + END_RECORD_LENGTH + tail.getUint16(at + 20, true) === tail.byteLength) {
      return at;
    }
  }
  throw new BrokenArchive();
}

function namesIn(list: DataView) {
  const names: string[] = [];
  for (let at = 0; at < list.byteLength;) {
    if (at + ENTRY_LENGTH > list.byteLength || list.getUint32(at, true) !== ENTRY) {
      throw new BrokenArchive();
    }
    if (list.getUint16(at + 8, true) & ENCRYPTED) throw new BrokenArchive();
    const nameEnd = at + ENTRY_LENGTH + list.getUint16(at + 28, true);
    if (nameEnd > list.byteLength) throw new BrokenArchive();
    names.push(textOf(list, at + ENTRY_LENGTH, nameEnd));
    at = nameEnd + list.getUint16(at + 30, true) + list.getUint16(at + 32, true);
  }
  return names;
}

/** One letter for each byte: extensions are plain letters in every encoding. */
function textOf(list: DataView, start: number, end: number) {
  let text = '';
  for (let at = start; at < end; at++) text += String.fromCharCode(list.getUint8(at));
  return text;
}
