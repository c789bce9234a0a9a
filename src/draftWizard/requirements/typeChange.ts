import { DefaultDraft } from '@/core/orders/draft/DefaultDraft';
import { entryOf } from '@/core/orders/draft/draftFields';
import type { Directory } from '@/core/records/directory';
import type { DraftFields } from '@/core/records/orderDraft';
import { fitsSources, hasOtherUnit, knownDetails, OTHER_TYPE } from '@/orderForm/model/sizeUnit';

const { quantity, space, words_count } = DefaultDraft;
const firstSize: DraftFields = { quantity, space, words_count, size_type: 'Pages' };

/** Another assignment type, without what the draft must not keep of the former one. */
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
    // Five slides are no five pages.
    ...(hasOtherUnit(unitOf(former.product), unitOf(product)) && firstSize),
  };
}
