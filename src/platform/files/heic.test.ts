import { withoutHeic } from './heic';

jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {
    manipulate: (path: string) => ({
      renderAsync: async () => {
        if (path === 'damaged') throw new Error('No picture');
        return { saveAsync: async () => ({ uri: `${path}.jpg` }) };
      },
    }),
  },
}));

it('sends a JPEG for a picture that few programs open, and all else as it is', async () => {
  const essay = { path: 'essay', name: 'essay.pdf', mime: 'application/pdf' };
  const damaged = { path: 'damaged', name: 'b.heic', mime: 'image/heic' };
  const files = [
    essay,
    { path: '1', name: 'My.notes.HEIC', mime: 'application/octet-stream' },
    { path: '2', mime: 'image/heif' },
    damaged,
  ];
  jest.spyOn(console, 'log').mockImplementation();
  expect(await withoutHeic(files)).toEqual([
    essay,
    { path: '1.jpg', name: 'My.notes.jpg', mime: 'image/jpeg' },
    { path: '2.jpg', mime: 'image/jpeg' },
    damaged,
  ]);
});
