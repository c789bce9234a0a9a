import type { Directory } from '../../records/directory';
import type { DraftFields, DraftOrder, OrderDraft, VasChoice } from '../../records/orderDraft';
import type { VasFeature } from '../../records/vasFeature';

type Name = keyof OrderDraft;

/** In the order in which the server gets them. */
const NAMES: Name[] = [
  'product',
  'category_other_description',
  'service',
  'level',
  'language',
  'quantity',
  'space',
  'words_count',
  'size_type',
  'deadline',
  'for_final_date',
  'new_vas_features',
  'topic',
  'subject',
  'description',
  'number_of_sources',
  'style',
  'is_private',
  'promocode',
];

/** The older way to name the subject. Forms read the text that the draft has for it. */
const OLDER_NAMES: Name[] = ['category', 'subject_other_description'];

export const isFieldName = (name: string): name is Name =>
  [...NAMES, ...OLDER_NAMES].includes(name as Name);

/** The price depends on them, and a draft cannot be made without them. */
const NEEDED: Name[] = [
  'product',
  'service',
  'level',
  'language',
  'quantity',
  'space',
  'words_count',
  'deadline',
];

/** The server clears these only when they are sent as null. */
const CLEARED = [
  'category_other_description',
  'quantity',
  'words_count',
  'for_final_date',
  'number_of_sources',
  'style',
  'promocode',
  'subject_other_description',
] as const satisfies Name[];

/** The server clears these only when they are sent as empty texts. */
const WRITTEN = ['topic', 'description'] as const satisfies Name[];

/** The list of the directory behind each field that holds one of its entries. */
const LISTS = {
  product: 'types',
  service: 'services',
  level: 'levels',
  language: 'languages',
  style: 'styles',
  number_of_sources: 'number_of_sources',
  category: 'subjects',
} as const satisfies { [Field in Name]?: keyof Directory };

export type ListedField = keyof typeof LISTS;

const isListed = (name: Name): name is ListedField => Object.hasOwn(LISTS, name);

/** The entries that a field can be chosen from. */
export const entriesFor = (name: ListedField, directory: Partial<Directory> | null) =>
  directory?.[LISTS[name]] ?? [];

/** What the directory calls a chosen value; nothing for one that it does not know. */
export const entryOf = (
  name: ListedField,
  value: number | null | undefined,
  directory: Partial<Directory> | null,
) => entriesFor(name, directory).find((entry) => entry.value === value);

/** "Any number" and "open to all" are choices too. */
const isChosen = (name: Name, value: unknown) =>
  name === 'number_of_sources' || name === 'is_private' ? (value ?? null) !== null : Boolean(value);

export interface KnownOptions {
  directory: Partial<Directory> | null;
  vasList?: VasFeature[];
}

/** A choice for every add-on: what is not named would stay as the server has it. */
export const chosenAddOns = (catalogue: Pick<VasFeature, 'id'>[], chosen: number[]): VasChoice[] =>
  catalogue.map(({ id }) => ({ feature_id: id, is_selected: chosen.includes(id) }));

/** The values of a draft by name, without those that are not offered any more. */
export function fieldsOf(draft: DraftOrder, { directory, vasList }: KnownOptions): DraftFields {
  const held = draft as DraftFields;
  const { vas_features = [] } = draft;
  const addOns = vas_features.map(({ id }) => id);
  const isOffered = (name: Name) =>
    isChosen(name, held[name]) && !(isListed(name) && !entryOf(name, held[name], directory));
  return {
    ...Object.fromEntries(NAMES.filter(isOffered).map((name) => [name, held[name]])),
    new_vas_features: chosenAddOns(vasList ?? vas_features, addOns),
  };
}

/** The values as the server takes them: what is not chosen yet stays away. */
export function chosenFields(fields: DraftFields): OrderDraft {
  const chosen = [...NAMES, ...OLDER_NAMES].filter((name) => isChosen(name, fields[name]));
  return Object.fromEntries(chosen.map((name) => [name, fields[name]]));
}

/** The values as an update takes them, with what has to be cleared on the server. */
export function changesOf(fields: DraftFields): DraftFields {
  const cleared = CLEARED.filter((name) => fields[name] === null);
  const emptied = WRITTEN.filter((name) => fields[name] === '');
  return {
    ...chosenFields(fields),
    ...Object.fromEntries(cleared.map((name) => [name, null])),
    ...Object.fromEntries(emptied.map((name) => [name, ''])),
  };
}

/** Forms send "private" as a number too. */
const plain = (value: unknown) =>
  String(typeof value === 'boolean' ? Number(value) : (value ?? ''));

/** Whether a draft has these values, whatever else it has. */
export function holds(draft: DraftOrder, fields: DraftFields) {
  const { deadline, new_vas_features, ...values } = fields;
  const addOns = new Map(draft.vas_features?.map(({ id, is_benefit }) => [id, is_benefit]));
  // The server adds free benefits by itself.
  const isHeld = ({ feature_id, is_selected }: VasChoice) =>
    addOns.get(feature_id) || addOns.has(feature_id) === is_selected;
  const held = draft as DraftFields;
  return (
    Object.entries(values).every(
      ([name, value]) => plain(held[name as keyof typeof values]) === plain(value),
    ) &&
    (!deadline || Date.parse(deadline) === Date.parse(draft.deadline ?? '')) &&
    (new_vas_features ?? []).every(isHeld)
  );
}

/** Whether everything is there that the price depends on. */
export const isPriceable = (fields: DraftFields) => NEEDED.every((name) => Boolean(fields[name]));
