import { directory } from '../../../backend/directory/seedDirectory';
import { createGroupsWithRecentSubjects } from '../model/subjectGroups';
import { normalizeText } from '@/ui/search/normalizeText';
import { selectorRows } from './selectorRows';

const extra = [
  { value: 901, title: "Women's Studies", subject_group_title: 'Zoology' },
  { value: 902, title: 'Of no group', subject_group_title: '' },
];
const groups = createGroupsWithRecentSubjects([...directory.subjects, ...extra]);
const subjects = (typed: string) =>
  selectorRows('subject', groups, [], normalizeText(typed)).map(
    ({ heading, entry }) => heading ?? entry?.title,
  );

it.each<[string, string[]]>([
  ["Women's Studies", ['Zoology', "Women's Studies"]],
  ['WOMENS', ['Zoology', "Women's Studies"]],
  ['Underwater Weaving!', ['Add custom subject', 'underwater weaving']],
  ['Of no group', ['Add custom subject', 'of no group']],
])('a search for the subject %s lists %j', (typed, rows) => {
  expect(subjects(typed)).toEqual(rows);
});

it('a subject of its own has the id that the server keeps for them', () => {
  const [, row] = selectorRows('subject', groups, [], 'weaving');
  expect(row?.entry).toMatchObject({ value: 200, title: 'weaving' });
});

it('without letters to search for, all subjects are there, headed by the recent ones', () => {
  expect(subjects('?!')).toEqual(subjects(''));
  expect(subjects('')[0]).toBe('My recent subjects');
  expect(subjects('')).toContain("Women's Studies");
});

it('an assignment type is found as its title stands, and every group keeps its heading', () => {
  const search = (typed: string) =>
    selectorRows('product', directory.types_group, directory.types, normalizeText(typed));
  const found = search('Thesis / Dissertation').flatMap(({ entry }) => entry?.title ?? []);
  expect(found).toEqual(['Thesis / Dissertation']);
  expect(search('nothing like it').map(({ heading }) => heading)).toEqual(
    directory.types_group.map(({ title }) => title),
  );
});
