import type { Directory, DirectoryEntry } from '../../records/directory';
import { oneDecimal } from './oneDecimal';
import { PagesTypes } from './PagesTypes';
import { sizeInWords } from './sizeText';

type Size = number | string | Pick<DirectoryEntry, 'value'> | null | undefined;

interface SizedOrder {
  quantity?: Size;
  product?: Size;
  space?: Size;
  words_count?: Size;
}

const numberOf = (size: Size) => Number((typeof size === 'object' ? size?.value : size) ?? 0);

/** The size of an order in the unit of its assignment type, such as "3 pages / 825 words". */
export function pageTypeTitles(
  { directoryValue }: { directoryValue: Pick<Directory, 'types'> | null },
  order: SizedOrder,
  withSpacing = false,
) {
  const quantity = numberOf(order.quantity);
  const product = numberOf(order.product);
  const words = numberOf(order.words_count);
  if (!quantity) return '';

  const size = oneDecimal(quantity);
  const type = directoryValue?.types.find(({ value }) => value === product);
  const unit = type && Object.hasOwn(PagesTypes, type.title) ? PagesTypes[type.title] : undefined;

  if (unit) return `${size} ${unit.pages}${unit.show_words ? ` / ${words} words` : ''}`;
  const pages = sizeInWords(quantity, Number(oneDecimal(words)));
  if (!product || !withSpacing) return pages;
  const spacing = numberOf(order.space) === 1 ? 'Double' : 'Single';
  return `${pages} (${spacing} spacing)`;
}
