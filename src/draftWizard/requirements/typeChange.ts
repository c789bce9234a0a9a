import { DefaultDraft } from '@/core/orders/draft/DefaultDraft';
import { entryOf } from '@/core/orders/draft/draftFields';
import type { Directory } from '@/core/records/directory';
import type { DraftFields } from '@/core/records/orderDraft';
import { fitsSources, hasOtherUnit, knownDetails, OTHER_TYPE } from '@/orderForm/model/sizeUnit';

const { quantity, space, words_count } = DefaultDraft;
const firstSize: DraftFields = { quantity, space, words_count, size_type: 'Pages' };

/** The changes that another assignment type brings: what does not fit it is cleared. */
export function typeChange(
  product: number,
  former: DraftFields,
  directory: Partial<Directory> | null,
): DraftFields {
  const unitOf = (type?: number | null) => knownDetails(directory ?? {}, type);
  const type = entryOf('product', product, directory);
  return {
    product,
    ...(product !== OTHER_TYPE && { category_other_description: null }),
    ...(!fitsSources(type, former.number_of_sources) && { number_of_sources: null }),
    // A size in pages says nothing about slides.
    ...(hasOtherUnit(unitOf(former.product), unitOf(product)) && firstSize),
  };
}
