import type { PickedFile } from '../../files/pickedFile';
import type { DraftFields } from '../../records/orderDraft';
import { Storage } from '../../storage';
import { chosenFields } from './draftFields';
import type { VisitorsOrder } from './visitorsOrder';

const KEY = 'visitors_order';

/** Versions before this one kept the form and the writer by themselves. Signing out drops those. */
interface FormerOrder extends Omit<VisitorsOrder, 'fields'> {
  fields?: undefined;
  values?: DraftFields;
}
interface FormerForm {
  draft?: DraftFields;
  files?: PickedFile[];
}

async function read<Stored>(key: string) {
  try {
    return JSON.parse((await Storage.getData(key)) ?? 'null') as Stored | null;
  } catch {
    return null;
  }
}

export async function readVisitorsOrder(): Promise<VisitorsOrder | undefined> {
  const order = await read<VisitorsOrder | FormerOrder>(KEY);
  if (order?.fields) return order;
  const form = await read<FormerForm>('visitors_form');
  const writer = await read<number>('visitors_writer');
  if (!order && !form && !writer) return undefined;
  const { values = chosenFields(form?.draft ?? {}), ...submitted } = order ?? {};
  return { files: form?.files ?? [], writer: writer ?? undefined, ...submitted, fields: values };
}

export function storeVisitorsOrder(order: VisitorsOrder) {
  // A browser's files don't outlast their page.
  const files = order.files.map(({ blob: _blob, ...file }) => file);
  return Storage.storeData(KEY, JSON.stringify({ ...order, files }));
}
