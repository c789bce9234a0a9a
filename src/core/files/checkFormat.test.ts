import { directory } from '../../../backend/directory/seedDirectory';
import { Constants } from '../constants';
import type { Directory } from '../records/directory';
import { gb } from '../settings/featureFlags';
import { checkFormat } from './checkFormat';
import { pickedFile } from './pickedFile';

const tooLarge = 'This file is too large. Max. size is 150 MB.';
const badFormat = 'This file has invalid format.';
const badArchive = 'Invalid file format in archive.';
const empty = 'Your proposed upload is smaller than the minimum allowed size';
const limit = directory.file_settings.max_size;

/** An archive of empty files, as any packer writes it. */
function zipOf(names: string[], { encrypted = false, comment = Buffer.alloc(0) } = {}) {
  const entry = (name: string, signature: number, length: number, nameAt: number) => {
    const header = Buffer.alloc(length);
    header.writeUInt32LE(signature);
    header.writeUInt16LE(Number(encrypted), nameAt - 20);
    header.writeUInt16LE(Buffer.byteLength(name), nameAt);
    return Buffer.concat([header, Buffer.from(name)]);
  };
  const files = Buffer.concat(names.map((name) => entry(name, 0x04034b50, 30, 26)));
  const list = Buffer.concat(names.map((name) => entry(name, 0x02014b50, 46, 28)));
  const end = Buffer.alloc(22);
  end.writeUInt32LE(0x06054b50);
  end.writeUInt16LE(names.length, 8);
  end.writeUInt16LE(names.length, 10);
  end.writeUInt32LE(list.length, 12);
  end.writeUInt32LE(files.length, 16);
  end.writeUInt16LE(comment.length, 20);
  return Buffer.concat([files, list, end, comment]);
}

const check = (name: string, size?: number, blob?: Blob) =>
  checkFormat(pickedFile({ path: 'blob:1', name, mime: 'text/plain', size, blob }));
const checkZip = (bytes: Uint8Array<ArrayBuffer>) =>
  check('all.ZIP', bytes.length, new Blob([bytes]));
const checkArchives = (on: boolean) => gb.setForcedFeatures(new Map([['check_zip_archive', on]]));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  Constants.setDirectory(directory);
  checkArchives(true);
});

it.each([
  ['essay.DOCX', limit, undefined],
  ['essay.docx', limit + 1, tooLarge],
  ['essay.docx', 0, empty],
  ['essay.docx', undefined, undefined],
  ['essay.exe', 0, badFormat],
  ['docx', 10, badFormat],
  ['constructor.constructor', 10, badFormat],
])('judges %s of %p bytes', async (name, size, fault) => {
  expect(await check(name, size)).toBe(fault);
});

it('leaves the formats to the server while its rules are unknown', async () => {
  Constants.constants = null as Directory | null;
  expect(await check('essay.exe', 10)).toBeUndefined();
  expect(await check('essay.exe', 0)).toBe(empty);
});

describe('an archive', () => {
  it.each([
    ['allowed files', ['essay.docx', 'Quellen – Übersicht.PDF'], undefined],
    ['nothing', [], undefined],
    ['a program', ['essay.docx', 'run.exe'], badArchive],
    ['a folder', ['sources/essay.pdf'], badArchive],
    ['a program in a folder that is called like a file', ['essay.pdf/run.exe'], badArchive],
    ['a name that leaves the folder', ['../../essay.pdf'], badArchive],
    ['the same by the other slash', ['..\\..\\essay.pdf'], badArchive],
    ['an absolute name', ['/etc/essay.pdf'], badArchive],
  ])('with %s', async (_what, names, fault) => {
    expect(await checkZip(zipOf(names))).toBe(fault);
  });

  it.each([
    ['cut off', zipOf(['essay.pdf']).slice(0, -30)],
    ['cut at the start', zipOf(['essay.pdf']).slice(40)],
    ['encrypted', zipOf(['essay.pdf'], { encrypted: true })],
    ['made of endless names', zipOf(Array<string>(70).fill(`${'a'.repeat(65_000)}.pdf`))],
    ['no archive at all', Buffer.from('essay')],
  ])('that is %s is refused', async (_how, bytes) => {
    expect(await checkZip(bytes)).toBe(badArchive);
  });

  it('is read correctly when its comment looks like its end', async () => {
    const comment = Buffer.from([0x50, 0x4b, 5, 6, ...Array<number>(30).fill(0)]);
    expect(await checkZip(zipOf(['essay.pdf'], { comment }))).toBeUndefined();
    expect(await checkZip(zipOf(['run.exe'], { comment }))).toBe(badArchive);
  });

  it('is a file like any other while archives are not looked into', async () => {
    checkArchives(false);
    expect(await checkZip(zipOf(['run.exe']))).toBeUndefined();
  });

  it('is allowed although the formats leave out "zip", if its contents are checked', async () => {
    const { zip: _, ...extensions } = directory.file_settings.extensions;
    Constants.setDirectory({
      ...directory,
      file_settings: { ...directory.file_settings, extensions },
    });
    expect(await checkZip(zipOf(['essay.pdf']))).toBeUndefined();
    checkArchives(false);
    expect(await checkZip(zipOf(['essay.pdf']))).toBe(badFormat);
  });
});
