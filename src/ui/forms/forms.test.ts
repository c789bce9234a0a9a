import { FormControl } from './formControl';
import { validate, type Validators } from './validate';

const option = { id: 1, title: 'Essay' };

// For each set of checks: values that pass, values that fail.
const cases: [Validators, unknown[], unknown[]][] = [
  [{}, [undefined, ''], []],
  [{ other: 5, constructor: 1 } as Validators, [''], []],
  [{ isRequired: true }, ['a', null, undefined], ['', '   ', '\n\u00a0']],
  [{ isRequired: 0 }, ['', '  '], []],
  [{ isRequired: false, minLength: 3 }, ['abc'], ['', 'ab']],
  [{ minLength: 0, maxLength: Infinity }, [''], [7, option]],
  [{ maxLength: 25 }, ['a'.repeat(25), 'a'.repeat(23) + '😀', [1]], ['a'.repeat(24) + '😀']],
  [
    { minAmount: 1 },
    ['1', ' 2 ', 1, '12e1', '.5e1'],
    ['0.99', '1,5', '$5', 'abc', '', null, undefined, '0x10'],
  ],
  [{ maxAmount: '300' }, ['300', 300, null], ['300.01', undefined, 'Infinity']],
  [{ maxAmount: 'no bound' }, [], [1]],
  [{ isRequiredDraft: true }, [option, []], [null, undefined, '', 5]],
  [
    { isEmail: false },
    ['Ann.Lee@Mail.CO', 'jösé@x.org', '"a b@c"@x.org', 'a@[999.1.1.1]', 'a@-x-.org'],
    ['abc', '', 'a@b', 'a@b.c', 'a@b.c0', 'a..b@c.de', '.a@c.de', 'a.@c.de', 'a b@c.de', 'a@ö.de'],
  ],
  [{ isNickname: true }, ["Ann_Lee (Jr.) O'Neil-B"], ['Ann7', '', 'Änn']],
  [{ isName: true }, ['Ann Lee', '', 'a'.repeat(30)], ["O'Neil", 'José', 'a'.repeat(31)]],
  [{ isCardName: true }, ['ANN Lee', 'ann lee 3', ' ann'], ['Ann', 'A. Lee', 'Ann-Marie Lee']],
  [{ isCardNumber: true }, ['4111 1111 1111 1111'], ['4111 1111 1111 1112', '4111', '']],
  [{ isPassword: true }, ['pässwörd!?'], ['pass word', 'pass\\word', '']],
];

test.each(cases)('%j', (validators, good, bad) => {
  expect(good.filter((value) => !validate(value, validators))).toEqual([]);
  expect(bad.filter((value) => validate(value, validators))).toEqual([]);
});

describe('the expiry date of a card', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    [
      new Date(2025, 6, 15),
      ['07/25', '7 / 25', '12/2025', '01/99'],
      ['06/25', '13/25', '00/25', '1/25', '07/5', 'ab/cd', '/07/25'],
    ],
    [new Date(2025, 6, 31, 23, 59), ['07/25'], ['06/2025']],
    [new Date(2025, 7, 1), ['08/25'], ['07/25']],
  ])('on %s', (now, good, bad) => {
    jest.setSystemTime(now);
    expect(good.filter((value) => !validate(value, { isExpDate: true }))).toEqual([]);
    expect(bad.filter((value) => validate(value, { isExpDate: true }))).toEqual([]);
  });
});

test('a field remembers whether the user touched it and what the server refused', () => {
  const empty = FormControl.control('', { isRequired: true, minLength: 6 });
  expect(empty).toMatchObject({ valid: false, touched: false });

  const typed = FormControl.setValue('secret', { ...empty, label: 'Password' });
  expect(typed).toMatchObject({ valid: true, touched: true, label: 'Password' });
  expect(empty.value).toBe('');

  const refused = FormControl.setError(['Taken'], FormControl.setInvalid(typed));
  expect(refused).toMatchObject({
    value: 'secret',
    valid: false,
    touched: true,
    errors: ['Taken'],
  });
  expect(FormControl.validate(refused).valid).toBe(true);
  expect(FormControl.initValue('stored', refused)).toMatchObject({ valid: true, touched: false });
});
