import type { DirectoryEntry, ServerDirectory } from '@/core/records/directory';
import { typeGroups, types } from './assignmentTypes';
import { subjects } from './subjects';

const MAX_FILE_BYTES = 150 * 1024 * 1024;
const EXTENSIONS =
  'doc docx odt rtf txt pdf tex pages xls xlsx csv ods ppt pptx key odp jpg jpeg png gif heic ' +
  'webp bmp tif tiff svg mp3 m4a wav mp4 mov zip rar 7z java py c cpp h js html css sql r ipynb';

const list = (...titles: string[]): DirectoryEntry[] =>
  titles.map((title, index) => ({ value: index + 1, title }));

export const directory: ServerDirectory = {
  types,
  types_group: typeGroups,
  subjects,
  languages: [
    { value: 1, title: 'English (US)', country: 'US' },
    { value: 2, title: 'English (UK)', country: 'GB' },
    // The app has the flags of languages 1 to 4 under these ids.
    { value: 3, title: 'Spanish', country: 'ES' },
    { value: 4, title: 'French', country: 'FR' },
    { value: 5, title: 'English (AU)', country: 'AU' },
    { value: 6, title: 'German', country: 'DE' },
    { value: 7, title: 'Italian', country: 'IT' },
    { value: 8, title: 'Portuguese', country: 'PT' },
    { value: 9, title: 'Arabic', country: 'AE' },
    { value: 10, title: 'Swahili', country: 'KE' },
  ],
  levels: [
    { value: 1, title: 'High School' },
    { value: 4, title: 'College' },
    { value: 2, title: 'Undergraduate' },
    { value: 5, title: 'Master’s' },
    { value: 3, title: 'Ph.D.' },
  ],
  services: list(
    'Writing',
    'Rewriting',
    'Editing',
    'Proofreading',
    'Problem solving',
    'Calculations',
  ),
  spaces: [
    { value: 1, title: 'Double', words_count: 275 },
    { value: 2, title: 'Single', words_count: 550 },
  ],
  styles: list(
    'APA 7th edition',
    'APA 6th edition',
    'MLA 9th edition',
    'Chicago / Turabian',
    'Harvard',
    'IEEE',
    'Vancouver',
    'Oxford',
    'AMA',
    'ASA',
    'Bluebook',
    'Not required',
  ),
  academic_degree: list('Bachelor’s degree', 'Master’s degree', 'MBA', 'J.D.', 'M.D.', 'Ph.D.'),
  order_file_types: {
    general: { 0: 'Final', 1: 'Revision', 2: 'Draft', 3: 'Additional' },
    addons: {
      7: '1-Page abstract',
      8: 'Printable sources',
      9: 'Detailed outline',
      10: 'Graphics & tables',
    },
  },
  file_settings: {
    extensions: Object.fromEntries(EXTENSIONS.split(' ').map((extension) => [extension, true])),
    max_size: MAX_FILE_BYTES,
  },
};
