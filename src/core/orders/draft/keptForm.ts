import type { PickedFile } from '../../files/pickedFile';
import type { DraftOrder } from '../../records/orderDraft';
import { Storage } from '../../storage';
import { withoutBlob } from './keptOrder';

/** What a visitor has filled in and attached. */
interface KeptForm {
  draft: DraftOrder;
  files: PickedFile[];
}

const KEY = 'visitors_form';

/** Keeps the form on the phone, in case the app is closed before there is an account. */
export const keepForm = ({ draft, files }: KeptForm) =>
  Storage.storeData(KEY, JSON.stringify({ draft, files: files.map(withoutBlob) }));

export const dropKeptForm = () => Storage.removeData(KEY);

export async function findKeptForm() {
  try {
    return JSON.parse((await Storage.getData(KEY)) ?? 'null') as KeptForm | null;
  } catch {
    return null;
  }
}
