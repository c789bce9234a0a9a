import type { LocalFile } from '@/platform/files/localFile';
import { Constants } from '../constants';
import { isIOS } from '../isIOS';

/** A picked file on its way to the server. Screens and the upload queue share the same record. */
export interface PickedFile extends LocalFile {
  /** The upload's id, here and on the server. */
  front_id: string;
  /** The name under which the server stores it. */
  filename: string;
  chat_id?: number;
  order_id?: number;
  /** The id of the type that a writer chose for it. */
  document_type?: number;
  /** It was sent before: the storage may have it although no confirmation arrived. */
  mayBeStored?: boolean;
}

const ID_LENGTH = 7;
const SUFFIX_LENGTH = 4;
/** What iPhones call each picture without a name of its own. */
const NAMELESS = 'image.jpg';

export function pickedFile(pick: LocalFile): PickedFile {
  return { ...pick, front_id: Constants.makeid(ID_LENGTH), filename: nameOf(pick) };
}

function nameOf({ name, path }: LocalFile) {
  const last = (name || path).split(/[/\\]/).pop() ?? '';
  return isIOS && last === NAMELESS ? `new-file-${Constants.makeid(SUFFIX_LENGTH)}.jpg` : last;
}
