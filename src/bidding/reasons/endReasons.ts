import { Orders } from '@/core/orders';
import type { ReasonOption } from '@/ui/reasons/reasonList';

/** Why an order or a contract can end. `key` names the field that identifies a chosen reason. */
export async function endReasons(orderId: number, key: 'id' | 'code') {
  const types = (await Orders.canceledTypes(orderId)) ?? [];
  return types.map(({ name, description, ...type }): ReasonOption => {
    return { id: type.id, value: type[key], title: name, text: description };
  });
}
