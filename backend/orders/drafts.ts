import { z } from 'zod';
import { oneDecimal } from '@/core/orders/size/oneDecimal';
import { addOns as catalogue } from '../directory/addOns';
import { OTHER_SUBJECT } from '../directory/subjects';
import type { Paper } from '../records/order';
import { refuseField, validate } from '../server/refusal';
import type { World } from '../server/world';

const words = (most: number) =>
  z
    .string()
    .max(most, `Write at most ${most} characters.`)
    .transform((text) => text.trim() || null)
    .nullable();
const choice = z.int();
/** It may be null, as after a change to a type of work with another unit. */
const size = (amount: z.ZodNumber) =>
  amount.nullable().transform((told) => Number(oneDecimal(told ?? 0)));

/** What the order forms send; what is not chosen yet is absent. */
const values = z
  .object({
    product: choice,
    category_other_description: words(255),
    service: choice,
    level: choice,
    language: choice,
    quantity: size(z.number().positive('Enter a size.').max(400, 'The largest size is 400.')),
    space: z.literal([1, 2]),
    words_count: size(z.number().min(0).max(220_000)),
    size_type: z.enum(['Pages', 'Words']).nullable(),
    deadline: z.iso.datetime({ offset: true, error: 'Enter a date and a time.' }),
    for_final_date: z.string().nullable(),
    new_vas_features: z.array(z.object({ feature_id: choice, is_selected: z.boolean() })),
    topic: words(500),
    subject: words(255),
    category: choice,
    subject_other_description: words(50),
    description: words(100_000),
    number_of_sources: z.int().min(0).max(200).nullable(),
    style: choice.nullable(),
    is_private: z.union([z.boolean(), z.literal([0, 1])]).transform(Boolean),
    promocode: words(100),
  })
  .partial();

const LISTS = {
  product: 'types',
  service: 'services',
  level: 'levels',
  language: 'languages',
  style: 'styles',
  category: 'subjects',
} as const;

/** The subject of the older forms: one of the list, or what the customer calls it. */
function subjectOf({ state }: World, category: number, own?: string | null) {
  if (category === OTHER_SUBJECT) return own ?? null;
  return state.directory.subjects.find(({ value }) => value === category)?.title ?? null;
}

const isBenefit = (id: number) => catalogue.some((one) => one.id === id && one.is_benefit);

/** Checks the fields that a form has sent, and merges them with the known ones. */
export function readPaper<Known extends Partial<Paper>>(
  world: World,
  input: unknown,
  known: Known,
): Known & Partial<Paper> {
  const sent = validate(values, input);
  const { new_vas_features = [], category, subject_other_description, ...told } = sent;
  for (const [field, list] of Object.entries(LISTS)) {
    const value = sent[field as keyof typeof LISTS];
    const isKnown = world.state.directory[list].some((entry) => entry.value === value);
    if (typeof value === 'number' && !isKnown) refuseField(field, 'Select a valid choice.');
  }
  const addOns = new Set(known.addOns);
  for (const { feature_id, is_selected } of new_vas_features) {
    // A benefit comes with every paper.
    if (is_selected && !isBenefit(feature_id)) addOns.add(feature_id);
    else addOns.delete(feature_id);
  }
  // The customer's own name for the type of work is dropped when another type is chosen.
  const isOtherType = told.product !== undefined && told.product !== known.product;
  return {
    ...known,
    ...(isOtherType && { category_other_description: null }),
    ...told,
    ...(category && { subject: subjectOf(world, category, subject_other_description) }),
    ...(told.deadline && { deadline: new Date(told.deadline).toISOString() }),
    addOns: [...addOns],
  };
}

const TEXTS = ['topic', 'subject', 'description', 'promocode', 'category_other_description'];

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Converts the values of a query, which are all texts, to those that a JSON body would have. */
export function fromQuery(query: unknown): Record<string, unknown> {
  const { new_vas_features = [], ...told } = query as Record<string, string | string[]>;
  const entries = Object.entries(told).map(([key, value]) => [
    key,
    TEXTS.includes(key) ? value : parsed(String(value)),
  ]);
  const features = [new_vas_features].flat().map(parsed).flat();
  return { ...Object.fromEntries(entries), new_vas_features: features };
}
