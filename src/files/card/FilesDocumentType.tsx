import { FilesBadge, type FileTone } from './FilesBadge';

const TONES = new Map<string, FileTone>([
  ['Final', 'green'],
  ['Revision', 'yellow'],
  ['Draft', 'grey'],
  ['Additional', 'primary'],
  ['1-Page abstract', 'primary'],
  ['Printable sources', 'primary'],
  ['Detailed outline', 'primary'],
  ['Graphics & tables', 'primary'],
]);

/** The type under which a writer has sent the file. */
export function FilesDocumentType({ name }: { name?: string }) {
  return name ? <FilesBadge text={name} tone={TONES.get(name) ?? 'crimson'} /> : null;
}
