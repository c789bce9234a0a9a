import type { DirectoryEntry } from '../records/directory';

const MOST_PAGES = 200;
const WORDS_ON_PAGE = 275;
const MOST_SOURCES = 30;
const MOST_SOURCES_OF_THESIS = 50;

export const paperSizes: DirectoryEntry[] = Array.from({ length: MOST_PAGES }, (_, index) => {
  const pages = index + 1;
  const unit = pages === 1 ? 'page' : 'pages';
  return { value: pages, title: `${pages} ${unit} / ${pages * WORDS_ON_PAGE} words` };
});

function sourceTitle(count: number) {
  if (count === 0) return 'Any';
  return count === 1 ? '1 source required' : `${count} sources required`;
}

const sources = (most: number): DirectoryEntry[] =>
  Array.from({ length: most + 1 }, (_, count) => ({ value: count, title: sourceTitle(count) }));

export const sourceCounts = sources(MOST_SOURCES);
export const sourceCountsOfThesis = sources(MOST_SOURCES_OF_THESIS);
