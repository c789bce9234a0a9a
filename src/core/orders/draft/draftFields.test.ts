import type { DraftOrder } from '../../records/orderDraft';
import { newsOf } from './draftFields';

const draft: DraftOrder = { topic: 'Black &amp; white', quantity: 1.1, words_count: 300 };
const shown = { topic: 'Black & white ', quantity: 1.0909, words_count: 300 };

test.each([
  { news: [], others: {} },
  { news: ['topic'], others: { topic: 'Black, white' } },
  { news: ['quantity', 'words_count'], others: { quantity: 1.1454, words_count: 315 } },
])('in a draft that the server has tidied, only $news counts as changed', ({ news, others }) => {
  const changed = newsOf(draft, { ...shown, ...others }, { directory: null });
  expect(Object.keys(changed)).toEqual(news);
});
