import type { FileForm } from './fileForm';

/**
 * Posts a file as a form, with nothing of the app's session. Resolves with the status of the reply;
 * rejects when there is none or the signal aborts.
 */
export function postFile({ url, fields, file, filename, signal, onProgress }: FileForm) {
  return new Promise<number>((resolve, reject) => {
    if (!file.blob || signal?.aborted) throw new Error(`Nothing to send of ${filename}`);
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    form.append('file', file.blob, filename);

    const request = new XMLHttpRequest();
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onProgress?.(loaded / total);
    };
    request.onload = () => resolve(request.status);
    request.onerror = () => reject(new Error('The connection broke'));
    request.onabort = () => reject(new Error('The upload was cancelled'));
    signal?.addEventListener('abort', () => request.abort());
    request.open('POST', url);
    request.send(form);
  });
}
