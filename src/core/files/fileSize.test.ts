import { fileSize } from './fileSize';

test.each([
  [0, '0 MB'],
  ['', '0 MB'],
  ['large', '0 MB'],
  [500, '500.0 bytes'],
  [1280, '1.3 kB'],
  [1_048_575, '1024.0 kB'],
  [1_048_576, '1.0 MB'],
  [1024 ** 3, '1.0 GB'],
])('%p bytes read as %s', (bytes, text) => {
  expect(fileSize(bytes)).toBe(text);
});
