import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths, UploadType } from 'expo-file-system';
import type { FileForm } from './fileForm';
import { safeFileName } from './keptFile';

/**
 * Posts a file as a form, with nothing of the app's session. Resolves with the status of the
 * answer; rejects when there is none or the signal aborts. The system reads the file bit by bit.
 */
export async function postFile({ url, fields, file, filename, signal, onProgress }: FileForm) {
  // The form takes its file name from the disk.
  const folder = new Directory(Paths.cache, 'uploads', randomUUID());
  folder.create({ intermediates: true });
  try {
    // A quote would end the name early in the form.
    const named = new File(folder, safeFileName(filename.replaceAll('"', '_')));
    await new File(file.path).copy(named);
    const { status } = await named.upload(url, {
      uploadType: UploadType.MULTIPART,
      fieldName: 'file',
      mimeType: file.mime,
      parameters: fields,
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.(bytesSent / totalBytes),
    });
    return status;
  } finally {
    folder.delete();
  }
}
