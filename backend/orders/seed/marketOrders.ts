import type { OrderRow } from '../../records/order';
import { OTHER_CUSTOMERS, WRITER_ID } from '../../records/people';
import { hiredOf } from './hired';
import { topicAt } from './manyOrders';
import { placedOf } from './paper';

type Wanted = [
  topic: string,
  product: number,
  subject: number,
  level: number,
  quantity: number,
  /** In days from now. */
  due: number,
  placedHoursAgo: number,
  description: string,
];

const WANTED: Wanted[] = [
  [
    'Did the printing press make the Reformation?',
    1,
    48,
    2,
    4,
    3.2,
    0.3,
    'An essay that takes a side. My lecturer does not like “both were important” as an answer.',
  ],
  [
    'Nurse-led clinics for heart failure',
    13,
    77,
    5,
    9,
    6,
    0.7,
    'Compare two clinics, one of them outside the USA. I have attached the rubric and an article to start from.',
  ],
  [
    'Break-even analysis for a bakery',
    101,
    1,
    4,
    8,
    1.1,
    1,
    'Eight short questions. The figures are in the attached sheet, please work in Excel.',
  ],
  [
    'Sleep and memory before exams',
    10,
    79,
    2,
    6,
    5,
    1.5,
    'A literature review of studies with students, ideally from the last ten years.',
  ],
  [
    'Is a four-day week good for public hospitals?',
    4,
    89,
    2,
    5,
    4,
    2,
    'An argumentative essay. Please answer the point that shifts have to be filled.',
  ],
  [
    'How a vaccine is tested',
    120,
    89,
    1,
    10,
    2.4,
    2.6,
    'Slides for a class of sixteen-year-olds, with pictures rather than text.',
  ],
  [
    'Chi-square test on survey data',
    111,
    93,
    4,
    5,
    0.8,
    3,
    'Five tasks. Please write down how you would explain the result to somebody without statistics.',
  ],
  [
    'The green light in “The Great Gatsby”',
    3,
    58,
    1,
    3,
    1.9,
    3.4,
    'Three pages, with quotations from the edition that I attach.',
  ],
  [
    'Community health plan for a coastal town',
    22,
    89,
    5,
    12,
    12,
    4,
    'The town and its figures are in the files. I need goals that can be measured after a year.',
  ],
  [
    'A letter of motivation for a nursing programme',
    2,
    77,
    4,
    1,
    2,
    5,
    'One page about why I want to change from retail to nursing. My CV is attached.',
  ],
  [
    'Supply chains after a port closes',
    9,
    61,
    2,
    10,
    8,
    6,
    'A term paper with one real closure as its case. Harvard style.',
  ],
  [
    'Patient falls: a root cause analysis',
    22,
    77,
    2,
    6,
    3.5,
    7,
    'Use the fishbone diagram from the lecture and finish with three changes for the ward.',
  ],
  [
    'Can a city be too safe?',
    6,
    99,
    2,
    3,
    2.7,
    8,
    'A reflection on my own street. I have written half a page of notes.',
  ],
  [
    'Binary search trees in Java',
    112,
    51,
    4,
    2,
    1.6,
    9,
    'Insert, delete and print in order, with tests. It has to run on Java 17.',
  ],
  [
    'Self-help groups for young carers',
    13,
    161,
    2,
    7,
    7,
    10,
    'A research paper on what keeps such groups alive after the first year.',
  ],
  [
    'Bonds and interest rates explained',
    107,
    37,
    4,
    12,
    1.3,
    11,
    'Twelve homework questions from chapter 4.',
  ],
  [
    'Depression after a stroke',
    10,
    79,
    3,
    14,
    14,
    12,
    'For the second chapter of my dissertation. Only studies with a control group, please.',
  ],
  [
    'Sugar taxes in three countries',
    32,
    89,
    5,
    8,
    6.5,
    14,
    'A report for people who decide: first the result, then the reasons.',
  ],
  [
    'Why the Roman Republic fell',
    1,
    48,
    1,
    4,
    4.2,
    16,
    'Please keep the sentences simple, English is my second language.',
  ],
  [
    'A marketing plan for a climbing hall',
    30,
    63,
    2,
    15,
    10,
    18,
    'The hall exists and I may use its numbers. The plan should fit a budget of $20,000.',
  ],
  [
    'Hand-over between shifts',
    16,
    77,
    4,
    4,
    2.2,
    20,
    'A lab report on our role play. The recording is transcribed in the attached file.',
  ],
  [
    'Photosynthesis under coloured light',
    16,
    10,
    1,
    5,
    3,
    22,
    'Our measurements are attached. I need the discussion and a graph.',
  ],
  [
    'Migration and the welfare state',
    13,
    80,
    5,
    11,
    9,
    26,
    'Please use the theory of Esping-Andersen and one newer critic of it.',
  ],
  [
    'Screen time and attention in primary school',
    10,
    30,
    2,
    7,
    5.5,
    30,
    'A review for future teachers. End with what a teacher can do in the classroom.',
  ],
  [
    'Two translations of one poem',
    3,
    27,
    4,
    3,
    6,
    34,
    'Compare the sound, not the meaning. Both translations are attached.',
  ],
  [
    'An app that reminds of medicines',
    24,
    50,
    2,
    18,
    21,
    38,
    'A capstone project: users, a prototype on paper, and a plan for testing it with ten people.',
  ],
  [
    'Statistics for a nursing thesis',
    20,
    93,
    3,
    10,
    16,
    42,
    'The data is collected (n = 84). I need the analysis in SPSS and the chapter on the results.',
  ],
  [
    'What is a fair trial?',
    1,
    54,
    4,
    5,
    4.6,
    46,
    'An essay with two cases from the lecture; the list is in the attached file.',
  ],
  [
    'Burnout prevention for social workers',
    7,
    161,
    5,
    6,
    8,
    52,
    'A research proposal with a question that can be answered in six months.',
  ],
  [
    'Urban gardens and neighbours',
    9,
    91,
    2,
    8,
    11,
    60,
    'A term paper with interviews. I have done three of them, the notes are attached.',
  ],
  [
    'The gut and the brain',
    13,
    71,
    2,
    6,
    4.4,
    3.2,
    'A research paper that separates what is known from what is hoped for.',
  ],
  [
    'Quality of life with dialysis',
    10,
    77,
    5,
    9,
    7.5,
    5.5,
    'Please include at least one study that asked the families.',
  ],
  [
    'Health apps and privacy',
    4,
    44,
    2,
    5,
    3.8,
    9.5,
    'An argumentative essay. I am for strict rules, but make the other side strong.',
  ],
  [
    'Teaching patients to inject insulin',
    22,
    77,
    4,
    5,
    2.9,
    13,
    'A case study with a plan for three meetings of twenty minutes each.',
  ],
];

const customerAt = (index: number) => OTHER_CUSTOMERS[index % OTHER_CUSTOMERS.length]?.[0] ?? 0;

/** Open orders of other customers. */
const wanted = (): OrderRow[] =>
  WANTED.map(([topic, product, subject, level, quantity, due, hours, description], index) =>
    placedOf(
      customerAt(index),
      {
        id: 41_200 - index * 3,
        topic,
        product,
        subject,
        level,
        quantity,
        due,
        description,
        service: product > 100 && product < 112 ? 5 : 1,
        language: index % 5 === 3 ? 2 : 1,
        number_of_sources: index % 4 === 0 ? 5 : 0,
        addOns: index % 6 === 1 ? [61] : [],
      },
      hours / 24,
    ),
  );

type Work = [topic: string, subject: number, quantity: number, total: number, ended?: number];

const WORK: Work[] = [
  ['Screening for depression in family practice', 79, 8, 11_900],
  ['Health literacy in a multilingual clinic', 89, 6, 8_600],
  ['Breastfeeding support in the first week', 77, 5, 7_480, 5],
  ['Medication errors: a systematic review', 77, 12, 16_800, 13],
  ['Air quality and asthma in school children', 89, 7, 9_700, 26],
  ['Resilience training for paramedics', 79, 6, 8_100, 45],
];

/** Orders of other customers for which the seeded writer was hired, in progress and completed. */
const work = (): OrderRow[] =>
  WORK.map(([topic, subject, quantity, total, ended], index) => {
    const began = (ended ?? 0) + 5 - index / 2;
    const paper = { id: 40_306 - index * 4, topic, subject, quantity, product: 13 };
    const due = ended === undefined ? 3 + index : 1 - ended;
    const row = placedOf(customerAt(index + 2), { ...paper, due }, began + 1);
    return hiredOf(row, { writerId: WRITER_ID, total, began, ended });
  });

const givenUp = (): OrderRow => {
  const paper = { id: 40_270, topic: 'Noise in intensive care', subject: 77, due: -20 };
  return hiredOf(placedOf(customerAt(5), paper, 32), {
    writerId: WRITER_ID,
    total: 5_200,
    began: 30,
    ended: 24,
    released: 40,
    cancellation: { by: customerAt(5), reason: 7, description: 'The course was cancelled.' },
  });
};

const OTHER_WRITERS = [2012, 2011, 2014, 2013, 2016];

/** Ended orders of other customers with other writers. One in seven was canceled. */
const past = (): OrderRow[] =>
  Array.from({ length: 26 }, (_, index) => {
    const customerId = customerAt(index);
    const ended = 12 + index * 5;
    const paper = { id: 39_900 - index * 7, topic: topicAt(index), subject: 91, due: 1 - ended };
    return hiredOf(placedOf(customerId, paper, ended + 6), {
      writerId: OTHER_WRITERS[index % OTHER_WRITERS.length] ?? 0,
      total: 4_200 + ((index * 1_350) % 7_000),
      began: ended + 5,
      ended,
      ...(index % 7 === 3 && {
        cancellation: { by: customerId, reason: 7, description: '' },
        released: 50,
      }),
    });
  });

export const marketOrders = (): OrderRow[] => [...wanted(), ...work(), givenUp(), ...past()];
