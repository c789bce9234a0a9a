import type { OrderRow } from '../../records/order';
import { CUSTOMER_ID, WRITER_ID } from '../../records/people';
import {
  CANCELED,
  PRIVATE,
  RUNNING,
  UNREVIEWED,
  WITHOUT_BIDS,
  WITH_BIDS,
} from '../../records/seededOrders';
import { daysAgo } from '../../server/daysAgo';
import { hiredOf } from './hired';
import { draftOf, placedOf } from './paper';

type Finished = [
  id: number,
  topic: string,
  product: number,
  subject: number,
  total: number,
  endedDaysAgo: number,
  writerId: number,
];

const CLARA = 2012;
const MAREK = 2011;
const AISHA = 2014;

const FINISHED: Finished[] = [
  [UNREVIEWED, 'Group therapy for anxiety: a review', 10, 79, 6_100, 8, WRITER_ID],
  [40318, 'Burnout among emergency nurses', 13, 77, 8_250, 20, WRITER_ID],
  [40280, 'Ethics of end-of-life care', 1, 36, 4_800, 33, CLARA],
  [40273, 'Pain scales compared', 10, 77, 7_350, 41, AISHA],
  [40266, 'Social media and self-esteem', 1, 91, 3_900, 52, CLARA],
  [40259, 'Care plan for a patient with type 2 diabetes', 22, 77, 9_120, 60, AISHA],
  [40252, 'Vaccination campaigns that worked', 9, 89, 5_640, 75, WRITER_ID],
  [40245, 'Memory and sleep in young adults', 13, 79, 11_280, 84, WRITER_ID],
  [40238, 'Telehealth for rural patients', 10, 44, 7_900, 97, AISHA],
  [40231, 'Symbols of home in Morrison’s “Beloved”', 1, 58, 4_250, 110, CLARA],
  [40224, 'Night shifts and medication errors', 22, 77, 8_460, 121, AISHA],
  [40217, 'Attachment theory and first friendships', 1, 79, 4_700, 134, CLARA],
  [40210, 'Hand hygiene in paediatric wards', 13, 77, 10_340, 149, AISHA],
];

const FINISHED_TEXT =
  'Please use sources from the last five years and follow the attached rubric. The tone should be ' +
  'academic but easy to read.';

/** An order that was completed although only 80% of its price was released. */
const UNDERPAID = {
  id: 40_280,
  end: {
    released: 80,
    cancellation: {
      by: CUSTOMER_ID,
      reason: 6,
      description:
        'The last two pages came a day after the deadline, so I had to write them myself.',
    },
  },
};

const finished = (): OrderRow[] =>
  FINISHED.map(([id, topic, product, subject, total, ended, writerId]) => {
    const paper = { id, topic, product, subject, due: -ended + 1, description: FINISHED_TEXT };
    const row = placedOf(CUSTOMER_ID, paper, ended + 9);
    const hiring = { writerId, total, began: ended + 8, ended };
    return hiredOf(row, id === UNDERPAID.id ? { ...hiring, ...UNDERPAID.end } : hiring);
  });

const offered = (): OrderRow[] => [
  placedOf(
    CUSTOMER_ID,
    {
      id: WITHOUT_BIDS,
      topic: 'Heat waves and the elderly: what a city can do',
      product: 120,
      subject: 89,
      quantity: 12,
      due: 9,
      description:
        'Twelve slides for a class of thirty. One figure on each slide at most, large type, and the sources on the last slide. I will speak freely, so no notes are needed.',
    },
    0.04,
  ),
  placedOf(
    CUSTOMER_ID,
    {
      id: PRIVATE,
      topic: 'What my first clinical placement taught me',
      product: 6,
      subject: 77,
      is_private: true,
      due: 5,
      description:
        'A reflection after the model of Gibbs. My notes from the ward are attached; please keep the names of patients and staff out of the paper.',
    },
    0.4,
  ),
  placedOf(
    CUSTOMER_ID,
    {
      id: WITH_BIDS,
      topic: 'Simulation training for student nurses',
      product: 13,
      subject: 77,
      quantity: 6,
      number_of_sources: 8,
      addOns: [61, 68],
      due: 6,
      description:
        'I need a research paper on how simulation training prepares student nurses for their first year on the ward.\n\nPlease compare at least two kinds of simulation and say for whom each of them works. Eight sources or more, none older than 2018.',
    },
    0.2,
  ),
  placedOf(
    CUSTOMER_ID,
    {
      id: 40_336,
      topic: 'Parents, screens and the sleep of teenagers',
      product: 1,
      subject: 79,
      quantity: 4,
      promocode: 'WELCOME10',
      due: 2.6,
      description:
        '<p>An essay with a <b>clear thesis</b> in the first paragraph. My teacher wants:</p><ul><li>one study from outside the USA</li><li>a counter-argument and an answer to it</li></ul>',
    },
    1.1,
    10,
  ),
];

const underWay = (): OrderRow[] => [
  hiredOf(
    placedOf(
      CUSTOMER_ID,
      {
        id: RUNNING,
        topic: 'Pressure ulcers in long-term care and how to prevent them',
        product: 13,
        subject: 77,
        quantity: 8,
        number_of_sources: 10,
        due: 4,
        description:
          'Eight pages on prevention, not on treatment. Please build the paper around one care home as an example and end with a checklist that a nurse could use on Monday morning.',
      },
      3,
    ),
    { writerId: WRITER_ID, total: 12_400, began: 2.2, released: 25 },
  ),
  hiredOf(
    placedOf(
      CUSTOMER_ID,
      {
        id: 40_342,
        topic: 'A care plan after hip replacement',
        product: 22,
        subject: 44,
        quantity: 5,
        due: 0.7,
        description:
          'The case is attached. Use the NANDA diagnoses and give a reason for each step of the plan.',
      },
      4,
    ),
    { writerId: AISHA, total: 9_300, began: 3.5 },
  ),
  hiredOf(
    placedOf(
      CUSTOMER_ID,
      {
        id: 40_339,
        topic: 'Homework on confidence intervals',
        product: 111,
        subject: 93,
        quantity: 10,
        service: 5,
        due: 1.8,
        description:
          'Ten questions from chapter 7. Please show every step, I have to explain them in class.',
      },
      2,
    ),
    { writerId: MAREK, total: 7_700, began: 1.4 },
  ),
];

const givenUp = (): OrderRow[] => [
  {
    ...placedOf(
      CUSTOMER_ID,
      { id: 40_326, topic: 'The history of the white coat', subject: 48, due: -3 },
      15,
    ),
    status: 'CANCELED',
    status_change_date: daysAgo(12),
    cancellation: { by: CUSTOMER_ID, reason: 11, description: 'I have changed my topic.' },
  },
  hiredOf(
    placedOf(
      CUSTOMER_ID,
      {
        id: CANCELED,
        topic: 'Nurse staffing and patient safety in small hospitals',
        product: 13,
        subject: 77,
        quantity: 7,
        due: -18,
        description: 'Seven pages with a table that compares three states.',
      },
      30,
    ),
    {
      writerId: MAREK,
      total: 9_900,
      began: 28,
      ended: 22,
      cancellation: { by: CUSTOMER_ID, reason: 4, description: 'No answer for four days.' },
    },
  ),
  {
    ...hiredOf(
      placedOf(
        CUSTOMER_ID,
        { id: 40_204, topic: 'Music in the recovery room', product: 14, subject: 66, due: -160 },
        172,
      ),
      { writerId: CLARA, total: 4_100, began: 170, ended: 161 },
    ),
    status: 'CLOSED',
  },
  {
    ...hiredOf(
      placedOf(
        CUSTOMER_ID,
        { id: 40_198, topic: 'Why we forget names', subject: 79, due: -171 },
        184,
      ),
      { writerId: CLARA, total: 3_600, began: 182, ended: 172 },
    ),
    status: 'LOCKED',
    locked: true,
  },
];

const drafts = (): OrderRow[] => [
  draftOf(
    CUSTOMER_ID,
    {
      id: 40_359,
      topic: 'Loneliness after retirement',
      product: 10,
      subject: 91,
      quantity: 5,
      due: 7,
      description: 'A literature review of at least twelve studies.',
    },
    0.5,
  ),
  draftOf(CUSTOMER_ID, { id: 40_348, topic: null, subject: 35, due: 3 }, 2),
];

/** The orders of the customer who can be signed in as, in every status. */
export function customerOrders(): OrderRow[] {
  const rows = [...drafts(), ...offered(), ...underWay(), ...givenUp(), ...finished()];
  // An old order that was locked and archived.
  return rows.map((row) => (row.id === 40_210 ? { ...row, locked: true, archived: true } : row));
}
