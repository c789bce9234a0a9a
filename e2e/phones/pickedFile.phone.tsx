import { File, Paths } from 'expo-file-system';
import { findOnPhone } from '@/platform/files/fileSlice';

test('a picked file is found after an update has moved the folders of the app', () => {
  const copy = new File(Paths.cache, 'DocumentPicker/7 maps.pdf');
  copy.create({ intermediates: true });
  const find = (path: string) => findOnPhone({ path, mime: 'application/pdf' });
  expect(find(copy.uri)).toBe(copy.uri);

  const former = 'file:///var/mobile/Containers/Data/Application/AB-12/Library/Caches';
  expect(find(`${former}/DocumentPicker/7%20maps.pdf`)).toBe(copy.uri);
  expect(find(`${former}/DocumentPicker/8.pdf`)).toBeUndefined();
});
