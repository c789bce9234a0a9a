test.each([
  [0.85, 11.9],
  [1, 14],
  [1.1, 15.4],
  [1.3, 16],
  [3, 16],
])('a system text size of %s draws 14 points at %s and keeps the line', (scale, size) => {
  jest.resetModules();
  const { PixelRatio } = jest.requireActual<typeof import('react-native')>('react-native');
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  const { txtStyle } = jest.requireActual<typeof import('./txtStyle')>('./txtStyle');

  const { fs14Regular } = txtStyle(false);
  expect(fs14Regular.fontSize).toBeCloseTo(size);
  expect(fs14Regular.lineHeight).toBe(22);
});
