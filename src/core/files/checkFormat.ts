import { readSlice } from '@/platform/files/fileSlice';
import { Constants } from '../constants';
import { log } from '../log';
import { gb } from '../settings/featureFlags';
import { translate } from '../texts';
import { archiveNames, BrokenArchive } from './archive';
import type { PickedFile } from './pickedFile';

const TOO_LARGE = translate('FILES_LIST.LARGE_FILE');
const BAD_ARCHIVE = 'Invalid file format in archive.';
const BAD_FORMAT = translate('FILES_LIST.INVALID_FORMAT');
const EMPTY = 'Your proposed upload is smaller than the minimum allowed size';

/** Why a file cannot be sent; nothing if it can. */
export async function checkFormat(file: PickedFile): Promise<string | undefined> {
  const settings = Constants.directoryValue?.file_settings;
  // The rules are not loaded yet: the server checks the file itself.
  if (!settings) return file.size === 0 ? EMPTY : undefined;

  const isAllowed = (extension = '') => Object.hasOwn(settings.extensions, extension.toLowerCase());
  const extension = /\.([^.]*)$/.exec(file.filename)?.[1];
  if (file.size && file.size > settings.max_size) return TOO_LARGE;
  if (extension?.toLowerCase() === 'zip' && gb.isOn('check_zip_archive')) {
    return (await isGoodArchive(file, isAllowed)) ? undefined : BAD_ARCHIVE;
  }
  if (!isAllowed(extension)) return BAD_FORMAT;
  return file.size === 0 ? EMPTY : undefined;
}

/** Folder names have to end in an allowed extension, too: "sources/essay.pdf" is refused. */
async function isGoodArchive(file: PickedFile, isAllowed: (extension?: string) => boolean) {
  if (file.size === undefined) return true;
  try {
    const names = await archiveNames(file.size, (start, end) => readSlice(file, start, end));
    return names.every((name) => {
      const parts = name.split(/[/\\]/).filter(Boolean);
      return parts.every((part) => isAllowed(part.split('.').pop()));
    });
  } catch (failure) {
    if (failure instanceof BrokenArchive) return false;
    log('Look into an archive', failure);
    return true;
  }
}
