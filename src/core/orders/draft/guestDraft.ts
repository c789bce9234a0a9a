import type { DraftOrder, DraftPrice, OrderDraft } from '../../records/orderDraft';

/** Stands in for the server's draft while the visitor has no account. */
export function guestDraft(values: OrderDraft, price: DraftPrice): DraftOrder {
  const { deadline, language, level, product, quantity, service, space, words_count } = values;
  const { topic = null, style = null, subject = null, number_of_sources = null } = values;
  const { size_type, category_other_description, promocode } = values;
  return {
    ...{ deadline, language, level, product, quantity, service, space, words_count },
    ...{ size_type, category_other_description, promocode },
    ...price,
    status: 'DRAFT',
    topic,
    description: values.description ?? '',
    is_private: false,
    style,
    subject,
    number_of_sources,
  };
}
