import { FilesBadge, type FileTone } from './FilesBadge';

/** The labels of a document's review, by the server's numbers. */
const REVIEWS: [text: string, tone: FileTone][] = [
  ['Updated', 'yellow'],
  ['Accepted', 'green'],
  ['Declined', 'red'],
];

export function FilesState({ state }: { state?: number }) {
  const [text, tone] = REVIEWS[state ?? -1] ?? [];
  return text && tone ? <FilesBadge text={text} tone={tone} /> : null;
}
