import type { Directory } from '../../records/directory';
import type { DraftFields, DraftOrder, OrderDraft, VasChoice } from '../../records/orderDraft';
import type { VasFeature } from '../../records/vasFeature';
import { onTheWire } from '../deadlines';
import { isSameText } from '../isSameText';
import { isSameSize } from '../size/isSameSize';

interface Field {
  /** The step of the order form that asks for it, named after its main field. */
  step: keyof OrderDraft;
  /** The list of the directory that it is chosen from. */
  list?: keyof Directory;
  /** The price depends on it, and a draft cannot be made without it. */
  isNeeded?: true;
  /** Zero is a choice, too, such as "any number" or "open to all". */
  hasZero?: true;
  /** The value that clears the field on the server. */
  none?: null | '';
  /** An older field for the subject. Forms read the draft's `subject` instead. */
  isOlder?: true;
}

/** All that is known of each field, in the order in which the server gets them. */
const FIELDS = {
  product: { step: 'product', list: 'types', isNeeded: true },
  category_other_description: { step: 'product', none: null },
  service: { step: 'service', list: 'services', isNeeded: true },
  level: { step: 'level', list: 'levels', isNeeded: true },
  language: { step: 'language', list: 'languages', isNeeded: true },
  quantity: { step: 'quantity', isNeeded: true, none: null },
  space: { step: 'quantity', isNeeded: true },
  words_count: { step: 'quantity', isNeeded: true, none: null },
  size_type: { step: 'quantity' },
  deadline: { step: 'deadline', isNeeded: true },
  for_final_date: { step: 'deadline', none: null },
  new_vas_features: { step: 'new_vas_features' },
  topic: { step: 'topic', none: '' },
  subject: { step: 'subject' },
  description: { step: 'description', none: '' },
  number_of_sources: {
    step: 'number_of_sources',
    list: 'number_of_sources',
    hasZero: true,
    none: null,
  },
  style: { step: 'number_of_sources', list: 'styles', none: null },
  is_private: { step: 'is_private', hasZero: true },
  promocode: { step: 'promocode', none: null },
  category: { step: 'subject', list: 'subjects', isOlder: true },
  subject_other_description: { step: 'subject', none: null, isOlder: true },
} as const satisfies Record<keyof OrderDraft, Field>;

type Fields = typeof FIELDS;
type Name = keyof Fields;

/** The fields that are chosen from a list of the directory. */
export type ListedField = {
  [Field in Name]: Fields[Field] extends { list: string } ? Field : never;
}[Name];

/** The steps of the order form, by the names of their main fields. */
export type StepFlag = Fields[Name]['step'];

const NAMES = Object.keys(FIELDS) as Name[];
const fieldOf = (name: Name): Field => FIELDS[name];

export const isFieldName = (name: string): name is Name => Object.hasOwn(FIELDS, name);

/** The step of the order form that asks for a field. */
export const stepOf = (name: Name): StepFlag => FIELDS[name].step;

/** The entries that a field can be chosen from. */
export const entriesFor = (name: ListedField, directory: Partial<Directory> | null) =>
  directory?.[FIELDS[name].list] ?? [];

/** What the directory calls a chosen value; nothing for one that it does not know. */
export const entryOf = (
  name: ListedField,
  value: number | null | undefined,
  directory: Partial<Directory> | null,
) => entriesFor(name, directory).find((entry) => entry.value === value);

const isListed = (name: Name): name is ListedField => fieldOf(name).list !== undefined;

const isChosen = (name: Name, value: unknown) =>
  fieldOf(name).hasZero ? (value ?? null) !== null : Boolean(value);

export interface KnownOptions {
  directory: Partial<Directory> | null;
  vasList?: VasFeature[];
}

/** A choice for every add-on: the server leaves those unchanged that are not named. */
export const chosenAddOns = (catalogue: Pick<VasFeature, 'id'>[], chosen: number[]): VasChoice[] =>
  catalogue.map(({ id }) => ({ feature_id: id, is_selected: chosen.includes(id) }));

/** The values of a draft by name, without those that are not offered any more. */
export function fieldsOf(draft: DraftOrder, { directory, vasList }: KnownOptions): DraftFields {
  const held = draft as DraftFields;
  const { vas_features = [] } = draft;
  const addOns = vas_features.map(({ id }) => id);
  const isOffered = (name: Name) =>
    !fieldOf(name).isOlder &&
    isChosen(name, held[name]) &&
    !(isListed(name) && !entryOf(name, held[name], directory));
  return {
    ...Object.fromEntries(NAMES.filter(isOffered).map((name) => [name, held[name]])),
    new_vas_features: chosenAddOns(vasList ?? vas_features, addOns),
  };
}

/** The values as the server takes them, without those that are not chosen yet. */
export function chosenFields(fields: DraftFields): OrderDraft {
  const chosen = NAMES.filter((name) => isChosen(name, fields[name]));
  return Object.fromEntries(chosen.map((name) => [name, fields[name]]));
}

/** The values for an update. Fields that are not chosen any more get the value that clears them. */
export function changesOf(fields: DraftFields): DraftFields {
  const cleared = NAMES.filter(
    (name) => fields[name] !== undefined && fieldOf(name).none !== undefined,
  );
  return {
    ...Object.fromEntries(cleared.map((name) => [name, fieldOf(name).none])),
    ...chosenFields(fields),
  };
}

const never = new Date(0);

/**
 * Whether a draft has this value, even if the server has rounded or tidied it. A value that was
 * never chosen matches the server's default: open to all, with no add-on chosen.
 */
function hasValue(draft: DraftOrder, fields: DraftFields, name: Name) {
  const textOf = (value: unknown) => (isChosen(name, value) ? String(value) : '');
  switch (name) {
    case 'new_vas_features': {
      const { vas_features = [] } = draft;
      const addOns = new Map(vas_features.map(({ id, is_benefit }) => [id, is_benefit]));
      if (!fields[name]) return vas_features.every(({ is_benefit }) => is_benefit);
      return fields[name].every(
        ({ feature_id, is_selected }) =>
          addOns.get(feature_id) || addOns.has(feature_id) === is_selected,
      );
    }
    case 'deadline':
      return onTheWire(fields[name] ?? never) === onTheWire(draft[name] ?? never);
    // Forms send it as a number, too.
    case 'is_private':
      return Boolean(fields[name]) === Boolean(draft[name]);
    // A size also differs if its number of words does.
    case 'quantity':
      return (
        isSameSize(fields[name] ?? 0, draft[name] ?? 0) &&
        (fields.words_count ?? draft.words_count) === draft.words_count
      );
    default:
      return isSameText(textOf(fields[name]), textOf((draft as DraftFields)[name]));
  }
}

/** Whether a draft has these values, whatever else it has. */
export const holds = (draft: DraftOrder, fields: DraftFields) =>
  NAMES.every((name) => !(name in fields) || hasValue(draft, fields, name));

/** All that a draft holds, but for its deadline, which is moved when it comes too close. */
export const contentOf = (draft: DraftOrder) =>
  JSON.stringify([
    ...NAMES.map((name) => stepOf(name) !== 'deadline' && (draft as DraftFields)[name]),
    ...(draft.vas_features ?? []).flatMap(({ id, is_benefit }) => (is_benefit ? [] : id)).sort(),
  ]);

/** The values of a draft that differ from those on the screen. */
export function newsOf(draft: DraftOrder, shown: DraftFields, known: KnownOptions): DraftFields {
  const held = fieldsOf(draft, known);
  const news = NAMES.filter((name) => !fieldOf(name).isOlder && !hasValue(draft, shown, name));
  return Object.fromEntries(news.map((name) => [name, held[name]]));
}

/** Whether everything is there that the price depends on. */
export const isPriceable = (fields: DraftFields) =>
  NAMES.every((name) => !fieldOf(name).isNeeded || Boolean(fields[name]));
