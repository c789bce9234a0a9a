import type { UploadTicket } from '@/core/records/account';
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

  /** Seeded files are made when they are first read. */
  constructor(private seeded: (address: string) => StoredFile | undefined) {}

  read(address: string): StoredFile | undefined {
    if (!this.files.has(address)) {
      const seeded = this.seeded(address);
      if (seeded) this.files.set(address, seeded);
    }
    return this.files.get(address);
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
