import { normalizeText } from '@/ui/search/normalizeText';

export interface ChoiceGroup<Option> {
  value?: number | string;
  /** The heading above the options; none if it is empty. */
  title?: string;
  options: readonly Option[];
}

/** A line of the list: the heading of a group, or something to choose. */
export interface ChoiceRow<Option> {
  key: string;
  heading?: string;
  option?: Option;
}

const oneSpace = (text: string) => text.replace(/\s+/g, ' ').trim();

/** A search with one of these signs keeps it: "c++" must not find every title with a "c". */
const SIGNS = /[+#]/;

/** Returns a check whether a title contains the text, with or without accents and marks. */
function finds(typed: string) {
  const text = typed.trim().toLowerCase();
  const plain = SIGNS.test(text) ? '' : oneSpace(normalizeText(text));
  return ({ title }: { title: string }) =>
    title.toLowerCase().includes(text) ||
    (plain !== '' && oneSpace(normalizeText(title)).includes(plain));
}

/** The groups, each with only those options that match the search. */
export const searchedGroups = <Option extends { title: string }>(
  groups: readonly ChoiceGroup<Option>[],
  typed: string,
) => groups.map((group) => ({ ...group, options: group.options.filter(finds(typed)) }));

/** The lines of a list of groups. */
export const choiceRows = <Option extends { value: number | string }>(
  groups: readonly ChoiceGroup<Option>[],
): ChoiceRow<Option>[] =>
  groups.flatMap(({ value = '', title, options }) => {
    const rows = options.map((option) => ({ key: `${value}-${option.value}`, option }));
    return title ? [{ key: `${value}`, heading: title }, ...rows] : rows;
  });
