import type { VasFeature } from '@/core/records/vasFeature';

/** Prices are in cents. */
export const addOns: VasFeature[] = [
  {
    id: 61,
    name: 'Plagiarism report',
    description: 'A report that shows how original the paper is, as a PDF file.',
    default_value: 999,
    is_benefit: false,
  },
  {
    id: 64,
    name: 'One-page summary',
    description: 'The main points of the paper on one page.',
    default_value: 1499,
    is_benefit: false,
  },
  {
    id: 68,
    name: 'Early draft',
    description: 'A first version of the paper halfway to the deadline.',
    default_value: 1199,
    is_benefit: false,
  },
  {
    id: 70,
    name: 'Title page and references',
    description: 'Both come with every paper.',
    default_value: 0,
    is_benefit: true,
  },
];
