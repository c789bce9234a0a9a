import { FilesBadge, type FileTone } from './FilesBadge';

/** What the review of a document has come to, by its number on the wire. */
const REVIEWS: [text: string, tone: FileTone][] = [
  ['Updated', 'yellow'],
  ['Accepted', 'green'],
  ['Declined', 'red'],
];

export function FilesState({ state }: { state?: number }) {
  const [text, tone] = REVIEWS[state ?? -1] ?? [];
  return text && tone ? <FilesBadge text={text} tone={tone} /> : null;
}
