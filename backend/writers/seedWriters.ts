import type { PublicProfile } from '@/core/records/account';
import { person } from '../accounts/seedAccounts';
import { choose, OSEI_MARKS } from '../accounts/seedProfile';
import { type Marks, reviewsOf, seedReviews } from '../accounts/seedReviews';
import { directory } from '../directory/seedDirectory';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { WRITER_ID } from '../records/people';
import type { ReviewRow } from '../records/review';
import { daysAgo } from '../server/daysAgo';

interface WriterSeed {
  id: number;
  nickname: string;
  short_about: string;
  long_about: string;
  /** Completed orders by subject and by type of work. */
  subjects: Record<number, number>;
  types: Record<number, number>;
  languages: number[];
  services: number[];
  degree: number;
  /** Orders that failed. */
  canceled: number;
  marks?: Marks;
  score?: number;
  /** Online now unless given. */
  seen?: number;
}

const WRITERS: WriterSeed[] = [
  {
    id: 2012,
    nickname: 'Clara Whitfield',
    short_about: 'M.A. in English. Essays that keep your own voice.',
    long_about:
      'I taught composition for nine years and still enjoy a good first sentence. Send me your notes, however rough they are, and I will find the argument in them. I write in British and American English and mark every place where your own experience should come in.',
    subjects: { 35: 186, 58: 122, 48: 64, 40: 21 },
    types: { 1: 214, 7: 58, 12: 41, 6: 80 },
    languages: [1, 2],
    services: [1, 2, 3, 4],
    degree: 2,
    canceled: 4,
    marks: [148, 9, 1, 0, 0],
    score: 4.9,
  },
  {
    id: 2011,
    nickname: 'prof_marek',
    short_about: 'Economist. Models, data and plain words.',
    long_about:
      'Fifteen years in central banking and at a university. I work in Excel, Stata and R, hand over the files with the paper, and explain each step so that you can defend it.',
    subjects: { 29: 97, 37: 88, 93: 75, 1: 43 },
    types: { 13: 120, 22: 96, 20: 31, 30: 56 },
    languages: [1, 6],
    services: [1, 5, 6],
    degree: 6,
    canceled: 9,
    marks: [81, 14, 3, 1, 0],
    score: 4.7,
    seen: 0.2,
  },
  {
    id: 2014,
    nickname: 'Aisha N.',
    short_about: 'Registered nurse. Care plans, case studies and reflections.',
    long_about:
      'I have worked on medical and surgical wards for twelve years and hold an MSN. I know how care plans are read in practice, and I write them the way your instructor wants to see them.',
    subjects: { 77: 143, 44: 60, 74: 22 },
    types: { 22: 118, 6: 54, 13: 53 },
    languages: [1, 10],
    services: [1, 3, 4],
    degree: 2,
    canceled: 9,
    marks: [64, 8, 2, 0, 1],
    score: 4.6,
  },
  {
    id: 2013,
    nickname: 'codewright',
    short_about: 'Software engineer. Working code with tests and comments.',
    long_about:
      'Python, Java and C++ by day, teaching assistant by night. You get code that runs on your machine, a short note on how it works, and answers to whatever your tutor may ask.',
    subjects: { 19: 71, 85: 52, 51: 38, 26: 17 },
    types: { 13: 40, 16: 62, 24: 18 },
    languages: [1],
    services: [1, 5, 6],
    degree: 1,
    canceled: 11,
    marks: [33, 9, 2, 1, 0],
    seen: 5,
  },
  {
    id: 2016,
    nickname: 'Lucía Herrera-Montenegro',
    short_about: 'Bilingual historian, Spanish and English.',
    long_about: '',
    subjects: { 48: 29, 86: 8 },
    types: { 1: 22, 13: 15 },
    languages: [4, 1],
    services: [1, 2],
    degree: 2,
    canceled: 3,
    marks: [14, 3, 0, 1, 0],
    seen: 19,
  },
  {
    id: 2015,
    nickname: 'Tom Adeyemi',
    short_about: 'Law graduate. Case briefs and memos.',
    long_about:
      'I read cases for a living and enjoy making them short. New here, with four years of experience in a legal clinic.',
    subjects: {},
    types: {},
    languages: [2],
    services: [1],
    degree: 4,
    canceled: 0,
  },
];

const values = (counts: Record<number, number>) => Object.keys(counts).map(Number);

function profileOf(seed: WriterSeed): Partial<PublicProfile> {
  const { short_about, long_about, subjects, types, score = null, seen } = seed;
  return {
    short_about,
    long_about,
    languages: choose(directory.languages, ...seed.languages),
    services: choose(directory.services, ...seed.services),
    types: choose(directory.types, ...values(types)),
    subjects: choose(directory.subjects, ...values(subjects)),
    academic_degree: choose(directory.academic_degree, seed.degree)[0],
    is_online: seen === undefined,
    is_online_date_modified: daysAgo(seen ?? 0.02),
    score,
  };
}

/** Writers for the directory. Nobody needs to sign in as them. */
export function seedWriters(): Account[] {
  return WRITERS.map((seed) => {
    const { id, nickname } = seed;
    const account = person(`writer${id}`, { id, role: 'writer', nickname });
    Object.assign(account.profile, profileOf(seed));
    const { subjects, types, canceled } = seed;
    account.past = { subjects, types, canceled };
    return account;
  });
}

/** All reviews, newest first: of orders in `state.orders` and of older work. */
export const seedAllReviews = (orders: OrderRow[]): ReviewRow[] =>
  [
    ...reviewsOf(orders),
    ...seedReviews(WRITER_ID, OSEI_MARKS),
    ...WRITERS.flatMap(({ id, marks }) => (marks ? seedReviews(id, marks) : [])),
  ].sort((one, other) => other.create_date.localeCompare(one.create_date));
