import { inBatches } from './inBatches';

test('a burst is handed over at its fifth item and once it is quiet; nothing comes after the end', () => {
  jest.useFakeTimers();
  const taken: number[][] = [];
  let add = (_item: number) => {};
  const end = inBatches<number>(
    (listener) => {
      add = listener;
      return () => {};
    },
    (batch) => taken.push(batch),
  );
  for (let item = 1; item <= 7; item += 1) {
    add(item);
    jest.advanceTimersByTime(100);
  }
  expect(taken).toEqual([[1, 2, 3, 4, 5]]);
  jest.advanceTimersByTime(2_899);
  expect(taken).toHaveLength(1);
  jest.advanceTimersByTime(1);
  expect(taken[1]).toEqual([6, 7]);
  jest.advanceTimersByTime(60_000);
  add(8);
  end();
  jest.advanceTimersByTime(60_000);
  expect(taken).toHaveLength(2);
});
