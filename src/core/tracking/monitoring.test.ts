import { isStaff } from './monitoring';

it.each([
  ['ann@staff.example.com', true],
  ['ann@qa.example.com', true],
  ['ann@staff.example.com.au', false],
  ['ann@STAFF.example.com', false],
  ['ann@mystaff.example.com', false],
  ['staff.example.com', false],
  [undefined, false],
])('%s is staff: %s', (email, expected) => {
  expect(isStaff(email)).toBe(expected);
});
