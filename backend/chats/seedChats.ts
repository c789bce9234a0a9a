import { CUSTOMER_ID, WRITER_ID } from '../records/people';
import { RUNNING, UNREVIEWED, WITH_BIDS } from '../records/seededOrders';
import type { ChatRow, CommentRow, MessageRow } from '../records/talk';
import { daysAgo } from '../server/daysAgo';
import { earlierTalk, PLANNED, type Said } from './seedTalk';

const FIRST_HIRED_HOURS = 53;

const CHATS: [orderId: number, customerId: number, writerId: number, said: Said[]][] = [
  [
    RUNNING,
    CUSTOMER_ID,
    WRITER_ID,
    [
      ['writer', 'Thank you for choosing me. I will send an outline tonight.', 52],
      ['customer', 'Great! The care home is happy to answer questions, by the way.', 51],
      ['writer', 'The outline is in the files. Shall I begin with the risk scales?', 3, true],
    ],
  ],
  [
    WITH_BIDS,
    CUSTOMER_ID,
    2014,
    [['writer', 'I have run simulation courses myself. May I ask what your rubric says?', 2, true]],
  ],
  [
    WITH_BIDS,
    CUSTOMER_ID,
    WRITER_ID,
    [
      ['writer', 'I could start today. Do you have a preferred database for the sources?', 4],
      ['customer', 'CINAHL, if possible.', 3.5, true],
    ],
  ],
  [40_336, CUSTOMER_ID, 2012, [['writer', 'I would love to write this one.', 20]]],
  [40_342, CUSTOMER_ID, 2014, [['writer', 'All clear, the plan will be there in time.', 40]]],
  [
    UNREVIEWED,
    CUSTOMER_ID,
    WRITER_ID,
    [
      ['writer', 'The final version is in the files.', 24 * 8.2],
      ['customer', 'It reads very well, thank you!', 24 * 8.1],
    ],
  ],
];

/** The first chat has more than one page of messages, and `more` on top of that. */
export function seedChats(more = 0): ChatRow[] {
  return CHATS.map(([orderId, customerId, writerId, said], chat) => {
    const earlier = chat === 0 ? earlierTalk(PLANNED + more, FIRST_HIRED_HOURS) : [];
    return {
      id: 62_001 + chat,
      orderId,
      writerId,
      isClosed: false,
      messages: [...earlier, ...said].map(([from, text, hoursAgo, isNew], index): MessageRow => {
        const isCustomers = from === 'customer';
        return {
          id: 100_001 + chat * 10_000 + index,
          senderId: isCustomers ? customerId : writerId,
          text,
          date: daysAgo(hoursAgo / 24),
          readBy: isNew ? [] : [isCustomers ? writerId : customerId],
        };
      }),
    };
  });
}

const COMMENTS: [orderId: number, text: string, hoursAgo: number][] = [
  [
    WITH_BIDS,
    'My teacher has just said that eight sources are the minimum, ten would be better.',
    2,
  ],
  [RUNNING, 'The care home has 64 beds, in case that matters for the example.', 40],
  [RUNNING, 'Please write <b>resident</b>, not patient.', 30],
];

export const seedComments = (): CommentRow[] =>
  COMMENTS.map(([orderId, text, hoursAgo], index) => ({
    id: 64_001 + index,
    orderId,
    senderId: CUSTOMER_ID,
    text,
    create_date: daysAgo(hoursAgo / 24),
  }));
