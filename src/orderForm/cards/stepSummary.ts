import dayjs from 'dayjs';
import { isHtml } from '@/core/markup/tags';
import { entryOf, type StepFlag } from '@/core/orders/draft/draftFields';
import { spacedSizeText } from '@/core/orders/size/sizeText';
import type { Directory, QuantityTypeKey } from '@/core/records/directory';
import type { DraftFields } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import { translate } from '@/core/texts';
import { htmlBlocks } from '@/ui/richText/htmlBlocks';

/** What is longer does not fit beside the title. */
const LONGEST_BESIDE = 17;

interface KnownOptions {
  directoryInfo: Partial<Directory>;
  vasList?: VasFeature[];
  /** The unit in which the size of the assignment is counted. */
  unit?: QuantityTypeKey | null;
}

function sizeOf({ quantity, space, words_count, size_type }: DraftFields, { unit }: KnownOptions) {
  if (!quantity || !space || !words_count) return '';
  const size = spacedSizeText({ quantity, space, words_count, size_type }, unit);
  return size.replace(/\((\w)/, (start) => start.toLowerCase());
}

function addOnsText({ new_vas_features }: DraftFields, { vasList }: KnownOptions) {
  const names = (new_vas_features ?? []).flatMap(({ feature_id, is_selected }) => {
    const addOn = vasList?.find(({ id }) => id === feature_id);
    // Benefits are part of every order, chosen or not.
    return addOn && (is_selected || addOn.is_benefit) ? addOn.name : [];
  });
  return names.join(', ') || '-';
}

/** A text without its formatting. */
const wordsOf = (text: string) =>
  isHtml(text)
    ? htmlBlocks(text)
        .map(({ runs }) => runs.map((run) => run.text).join(''))
        .join(' ')
    : text;

function textOf(flag: StepFlag, fields: DraftFields, options: KnownOptions) {
  switch (flag) {
    case 'deadline':
      return fields.deadline ? dayjs(fields.deadline).format('MMM D, h:mm A') : '';
    case 'quantity':
      return sizeOf(fields, options);
    case 'is_private':
      return translate(fields.is_private ? 'DRAFT_ORDER.PRIVATE_ORDER' : 'DRAFT_ORDER.OPEN_ORDER');
    case 'promocode':
      return fields.promocode || '-';
    case 'new_vas_features':
      return addOnsText(fields, options);
    case 'description':
      return wordsOf(fields.description ?? '');
    case 'topic':
    case 'subject':
      return fields[flag] ?? '';
    default: {
      const none = flag === 'number_of_sources' ? '-' : '';
      return entryOf(flag, fields[flag], options.directoryInfo)?.title ?? none;
    }
  }
}

/** What a step holds, in short: beside its title, or below it when it is long. */
export function stepSummary(
  flag: StepFlag,
  fields: DraftFields,
  options: KnownOptions,
): { beside?: string; below?: string } {
  const text = textOf(flag, fields, options);
  const style = entryOf('style', fields.style, options.directoryInfo)?.title;
  if (flag === 'number_of_sources' && style) return { below: `${text} | ${style}` };
  if (text.length > LONGEST_BESIDE) return { below: text };
  return flag === 'number_of_sources' || !text ? {} : { beside: text };
}
