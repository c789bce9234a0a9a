import { randomUUID } from 'expo-crypto';
import { File, FileMode, Paths, UploadType } from 'expo-file-system';
import type { FileForm } from './fileForm';
import { safeFileName } from './keptFile';

const CHUNK_BYTES = 1024 * 1024;
const LINE_END = '\r\n';

/** As browsers write a name into a form. */
const quoted = (name: string) =>
  name.replaceAll('\r', '%0D').replaceAll('\n', '%0A').replaceAll('"', '%22');

/**
 * The part of the form that comes before the file. It is written here, because the system's own
 * forms do not keep the order of the fields on an iPhone.
 */
function headOf({ fields, file, filename }: FileForm, boundary: string) {
  const start = `--${boundary}${LINE_END}Content-Disposition: form-data; name=`;
  const texts = Object.entries(fields).map(
    ([name, value]) => `${start}"${quoted(name)}"${LINE_END}${LINE_END}${value}${LINE_END}`,
  );
  const type = `Content-Type: ${file.mime}${LINE_END}${LINE_END}`;
  return `${texts.join('')}${start}"file"; filename="${quoted(safeFileName(filename))}"${LINE_END}${type}`;
}

/** Writes the form to the disk, piece by piece, so that a large file never fills the memory. */
async function writeForm(form: FileForm, boundary: string, body: File) {
  const text = new TextEncoder();
  const source = new File(form.file.path).open(FileMode.ReadOnly);
  const target = body.open(FileMode.WriteOnly);
  try {
    target.writeBytes(text.encode(headOf(form, boundary)));
    for (let left = source.size ?? 0; left > 0 && !form.signal?.aborted; left -= CHUNK_BYTES) {
      target.writeBytes(source.readBytes(Math.min(left, CHUNK_BYTES)));
      // Lets the screen react between two pieces.
      await new Promise((resolve) => setTimeout(resolve, 0));
    }
    target.writeBytes(text.encode(`${LINE_END}--${boundary}--${LINE_END}`));
  } finally {
    source.close();
    target.close();
  }
}

/**
 * Posts a file as a form, with nothing of the app's session. Resolves with the status of the reply;
 * rejects when there is none or the signal aborts.
 */
export async function postFile(form: FileForm) {
  const boundary = randomUUID();
  const body = new File(Paths.cache, `${boundary}.form`);
  body.create();
  try {
    await writeForm(form, boundary, body);
    const { status } = await body.upload(form.url, {
      uploadType: UploadType.BINARY_CONTENT,
      // A background upload waits for days when an iPhone has no connection, instead of failing.
      sessionType: 'foreground',
      headers: { 'Content-Type': `multipart/form-data; boundary=${boundary}` },
      signal: form.signal,
      onProgress: ({ bytesSent, totalBytes }) => form.onProgress?.(bytesSent / totalBytes),
    });
    return status;
  } finally {
    body.delete();
  }
}
