import { formatReviewCount } from './card/formatReviewCount';
import { emojisValue } from './profile/emojis';
import { reviewDate } from './profile/reviewDate';

test('counts stay short', () => {
  const counts = [undefined, 999, 999.5, 2999, 3000, 6999, 7000, 9999, 10_000, 14_999, 15_000];
  expect(counts.map(formatReviewCount).join(' ')).toBe(
    '0 999 1k+ 1k+ 3k+ 5k+ 7k+ 7k+ 10k+ 10k+ 15k+',
  );
});

test('an average mark has a face, and a name unless it lies between two marks', () => {
  const faces = [0, 1.85, 1.95, 2.9, 3, 4.9, 4.95, 5].map((rate) => emojisValue(rate, false));
  expect(faces).toEqual(['Terrible', 'Terrible', '😐', 'Poor', 'Fair', 'Good', '😐', 'Excellent']);
  expect([null, undefined, 5].map((rate) => emojisValue(rate))).toEqual(['😡', '😐', '🤩']);
});

test('a review tells its age for a day, then its date', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 6, 12) });
  const written = [5, 6].map((day) => new Date(2024, 2, day, 11).toISOString());
  expect(written.map(reviewDate)).toEqual(['Mar 05, 2024', 'an hour ago']);
});
