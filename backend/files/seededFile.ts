import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import type { StoredFile } from '../server/fileStore';
import { portrait } from './portrait';

const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  zip: 'application/zip',
};

const DOCUMENTS = path.join(__dirname, '../documents');

/** The sample document for each kind of file. */
const SAMPLES: Record<string, string> = {
  pdf: 'writerGuide.pdf',
  docx: 'sample.docx',
  xlsx: 'figures.xlsx',
  zip: 'reader.zip',
};

/** The sample document for a file name, chosen by its extension. */
export function sampleOf(file_name: string) {
  const extension = file_name.split('.').pop() ?? '';
  const name = SAMPLES[extension] ?? SAMPLES.pdf ?? '';
  return {
    path: `documents/${name}`,
    file_content_type: TYPES[extension] ?? '',
    file_size: statSync(path.join(DOCUMENTS, name)).size,
  };
}

/** A file that seeded records name. */
export const seededFile = (address: string) => drawn(address) ?? written(address);

function drawn(address: string): StoredFile | undefined {
  const person = /^portraits\/(\d{1,9})\.png$/.exec(address)?.[1];
  return person ? { type: 'image/png', body: portrait(Number(person)) } : undefined;
}

function written(address: string): StoredFile | undefined {
  const [, name, extension = ''] = /^documents\/([A-Za-z]+\.([a-z]+))$/.exec(address) ?? [];
  const file = name && path.join(DOCUMENTS, name);
  const type = TYPES[extension];
  return file && type && existsSync(file) ? { type, body: readFileSync(file) } : undefined;
}
