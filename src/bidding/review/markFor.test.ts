import { markFor } from './markFor';

const plain = { is_blocked: false, is_favourite: false };
const blocked = { ...plain, is_blocked: true };
const favourite = { ...plain, is_favourite: true };

test.each([
  [plain, ['blocked', 'blocked', undefined, 'favourite', 'favourite']],
  [blocked, [undefined, undefined, undefined, 'favourite', 'favourite']],
  [favourite, [undefined, undefined, undefined, undefined, undefined]],
])('what 1 to 5 stars ask for, for %j', (writer, marks) => {
  expect([1, 2, 3, 4, 5].map((stars) => markFor(stars, writer))).toEqual(marks);
});
