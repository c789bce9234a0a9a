import type { Directory, DirectoryEntry } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { VasFeature } from '@/core/records/vasFeature';
import type { StepValueName, StepValues } from './orderFormStep';

export interface FormSource {
  directory: Partial<Directory>;
  draft?: Order;
  vasList?: VasFeature[];
}

const LISTS = {
  product: 'types',
  service: 'services',
  level: 'levels',
  language: 'languages',
  style: 'styles',
  number_of_sources: 'number_of_sources',
} as const satisfies { [Name in StepValueName]?: keyof Directory };

const isListed = (name: StepValueName): name is keyof typeof LISTS => Object.hasOwn(LISTS, name);

function valueIn({ directory, draft, vasList }: FormSource, name: StepValueName) {
  if (!draft) return null;
  if (isListed(name)) {
    const entries: DirectoryEntry[] = directory[LISTS[name]] ?? [];
    return entries.find(({ value }) => value === draft[name]);
  }
  if (name === 'new_vas_features') {
    return vasList && chosenAddOns(draft, vasList);
  }
  // An open order is a choice too.
  if (name === 'is_private' && draft.is_private === false) return 0;
  return draft[name] || null;
}

function chosenAddOns({ vas_features = [] }: Order, catalogue: VasFeature[]) {
  const offered = new Set(catalogue.map(({ id }) => id));
  return vas_features
    .filter(({ id }) => offered.has(id))
    .map(({ id }) => ({ feature_id: id, is_selected: true }));
}

/** What a field of the form holds when it opens on a draft; null without one. */
export function parseField<Name extends StepValueName>(source: FormSource, name: Name) {
  return (valueIn(source, name) ?? null) as StepValues[Name] | null;
}
