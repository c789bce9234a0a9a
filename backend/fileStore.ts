import type { UploadTicket } from '@/core/records/account';
import { portrait } from './seed/portrait';
import { Tickets } from './tickets';

const UPLOAD_LIFETIME_MS = 60 * 60_000;

export interface StoredFile {
  type: string;
  body: Buffer;
}

export interface Upload {
  /** Below the address of stored files. */
  path: string;
  type: string;
  maxBytes: number;
  onStored: (file: StoredFile) => void;
}

/** The storage beside the API: files are posted to it with a ticket and read from it by address. */
export class FileStore {
  private files = new Map<string, StoredFile>();
  private uploads = new Tickets<Upload>(UPLOAD_LIFETIME_MS);

  read(path: string): StoredFile | undefined {
    const person = /^portraits\/(\d{1,9})\.png$/.exec(path)?.[1];
    if (person && !this.files.has(path)) {
      this.files.set(path, { type: 'image/png', body: portrait(Number(person)) });
    }
    return this.files.get(path);
  }

  write(path: string, file: StoredFile): void {
    this.files.set(path, file);
  }

  /** Where the client posts the file, and the form fields that go before it. */
  ticket(origin: string, upload: Upload): UploadTicket {
    const key = this.uploads.issue(upload);
    return { url: `${origin}/files/`, data: { key, 'Content-Type': upload.type } };
  }

  take(key: string): Upload | undefined {
    return this.uploads.take(key);
  }
}
