/** All rows loaded so far, with the further fields of the last reply. */
export type ListData<Row, Extra = unknown> = { objects: Row[]; total: number } & Partial<Extra>;

/** A change of the rows that keeps the other fields. */
export type RowChange<Row> = <Data extends ListData<Row>>(data: Data) => Data;

export type KeyOf<Row> = (row: Row) => unknown;

/**
 * Applies a change to each row; `undefined` removes the row. Rows that stay as they are keep their
 * record and are not redrawn.
 */
export function changed<Row extends object, Data extends ListData<Row>>(
  data: Data,
  change: (row: Row) => Row | undefined,
): Data {
  const objects = data.objects.map(change).filter((row) => row !== undefined);
  if (objects.length < data.objects.length) return { ...data, objects, total: data.total - 1 };
  return objects.some((row, index) => row !== data.objects[index]) ? { ...data, objects } : data;
}

export function withFields<Row extends object>(row: Row, fields: Partial<Row>): Row {
  const isNew = Object.entries(fields).some(([name, value]) => Reflect.get(row, name) !== value);
  return isNew ? { ...row, ...fields } : row;
}

/** Puts a row at one end, in place of the one with its key. */
export function added<Row, Data extends ListData<Row>>(
  data: Data,
  row: Row,
  end: 'top' | 'foot',
  keyOf: KeyOf<Row>,
): Data {
  const others = data.objects.filter((held) => keyOf(held) !== keyOf(row));
  const objects = end === 'top' ? [row, ...others] : [...others, row];
  return { ...data, objects, total: data.total + objects.length - data.objects.length };
}
