import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { StoredFile } from '../server/fileStore';
import { portrait } from './portrait';

const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
};

/** A file that seeded records name. */
export const seededFile = (address: string) => drawn(address) ?? written(address);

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
