import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { UploadTicket } from '@/core/records/account';
import { portrait } from '../accounts/portrait';
import { Tickets } from '../server/tickets';

const UPLOAD_LIFETIME_MS = 60 * 60_000;
const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
};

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

  read(address: string): StoredFile | undefined {
    if (!this.files.has(address)) {
      const seeded = drawn(address) ?? written(address);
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

function drawn(address: string): StoredFile | undefined {
  const person = /^portraits\/(\d{1,9})\.png$/.exec(address)?.[1];
  return person ? { type: 'image/png', body: portrait(Number(person)) } : undefined;
}

function written(address: string): StoredFile | undefined {
  const [, name, extension = ''] = /^documents\/([A-Za-z]+\.([a-z]+))$/.exec(address) ?? [];
  const file = name && path.join(__dirname, '../documents', name);
  const type = TYPES[extension];
  return file && type && existsSync(file) ? { type, body: readFileSync(file) } : undefined;
}
