import { directory as served } from '../../../backend/directory/seedDirectory';
import { subjectRows, typeRows } from './directoryRows';

const extra = [
  { value: 901, title: "Women's Studies", subject_group_title: 'Zoology' },
  { value: 902, title: 'Of no group', subject_group_title: '' },
];
const directory = { ...served, subjects: [...served.subjects, ...extra] };
const subjects = (typed: string) =>
  subjectRows(directory, typed).map(({ heading, option }) => heading ?? option?.title);

it.each<[string, string[]]>([
  ["Women's Studies", ['Zoology', "Women's Studies"]],
  ['WOMENS', ['Zoology', "Women's Studies"]],
  ['Cafe\u0301 culture', ['Add custom subject', 'Cafe\u0301 culture']],
  ['F#', ['Add custom subject', 'F#']],
  ['Of no group', ['Add custom subject', 'Of no group']],
  ['Математика', ['Add custom subject', 'Математика']],
])('a search for the subject %s lists %j', (typed, rows) => {
  expect(subjects(typed)).toEqual(rows);
});

it('a subject of its own has the id that the server keeps for them', () => {
  const [, row] = subjectRows(directory, 'weaving');
  expect(row?.option).toMatchObject({ value: 200, title: 'weaving' });
});

it('without a search all subjects are there, headed by the recent ones', () => {
  expect(subjects('')[0]).toBe('My recent subjects');
  expect(subjects('')).toContain("Women's Studies");
});

it('an assignment type is found as its title stands, and every group keeps its heading', () => {
  const search = (typed: string) => typeRows(directory, typed);
  const titles = search('Thesis / Dissertation').flatMap(({ option }) => option?.title ?? []);
  expect(titles).toEqual(['Thesis / Dissertation']);
  expect(search('nothing like it').map(({ heading }) => heading)).toEqual(
    directory.types_group.map(({ title }) => title),
  );
});
