import { normalizeText } from '@/ui/search/normalizeText';

export interface ChoiceGroup<Option> {
  value?: number | string;
  /** Heads the options, unless it is empty. */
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

/** C++ and C# are more than a letter. */
const SIGNS = /[+#]/;

/** Finds a title as it is written, and also without its accents and marks. */
function finds(typed: string) {
  const text = typed.trim().toLowerCase();
  const plain = SIGNS.test(text) ? '' : oneSpace(normalizeText(text));
  return ({ title }: { title: string }) =>
    title.toLowerCase().includes(text) ||
    (plain !== '' && oneSpace(normalizeText(title)).includes(plain));
}

/** The groups with those options only that a search finds. */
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
