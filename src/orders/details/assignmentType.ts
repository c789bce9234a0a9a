import { PagesTypes } from '@/core/orders/size/PagesTypes';
import type { Directory } from '@/core/records/directory';

/** What the directory says of an assignment type. */
export function assignmentType(directory: Directory | null, product: number) {
  const type = directory?.types.find(({ value }) => value === Number(product));
  return {
    unit: type?.quantity_type_key,
    /** Only for types that are not counted in pages. */
    unpagedType: type && Object.hasOwn(PagesTypes, type.title) ? PagesTypes[type.title] : undefined,
    group: directory?.types_group.find(({ value }) => value === type?.type_group_value),
  };
}
