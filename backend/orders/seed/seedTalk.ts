import type { ChatRow, CommentRow, MessageRow } from '../../records/talk';
import { CUSTOMER_ID, WRITER_ID } from '../../records/people';
import { daysAgo } from '../../server/daysAgo';

type Said = [from: 'customer' | 'writer', text: string, hoursAgo: number, isNew?: true];

const CHATS: [orderId: number, customerId: number, writerId: number, said: Said[]][] = [
  [
    40_344,
    CUSTOMER_ID,
    WRITER_ID,
    [
      ['writer', 'Thank you for choosing me. I will send an outline tonight.', 52],
      ['customer', 'Great! The care home is happy to answer questions, by the way.', 51],
      ['writer', 'The outline is in the files. Shall I begin with the risk scales?', 3, true],
    ],
  ],
  [
    40_340,
    CUSTOMER_ID,
    2014,
    [['writer', 'I have run simulation courses myself. May I ask what your rubric says?', 2, true]],
  ],
  [
    40_340,
    CUSTOMER_ID,
    WRITER_ID,
    [
      ['writer', 'I could start today. Do you have a preferred database for the sources?', 4],
      ['customer', 'CINAHL, if possible.', 3.5, true],
    ],
  ],
  [40_336, CUSTOMER_ID, 2012, [['writer', 'I would love to write this one.', 20]]],
  [40_342, CUSTOMER_ID, 2014, [['writer', 'All clear, the plan will be there in time.', 40]]],
];

export function seedChats(): ChatRow[] {
  return CHATS.map(([orderId, customerId, writerId, said], chat) => ({
    id: 62_001 + chat,
    orderId,
    writerId,
    messages: said.map(([from, text, hoursAgo, isNew], index): MessageRow => ({
      id: 63_001 + chat * 10 + index,
      senderId: from === 'customer' ? customerId : writerId,
      text,
      date: daysAgo(hoursAgo / 24),
      read: !isNew,
    })),
  }));
}

const COMMENTS: [orderId: number, text: string, hoursAgo: number][] = [
  [40_340, 'My teacher has just said that eight sources are the minimum, ten would be better.', 2],
  [40_344, 'The care home has 64 beds, in case that matters for the example.', 40],
  [40_344, 'Please write <b>resident</b>, not patient.', 30],
];

export const seedComments = (): CommentRow[] =>
  COMMENTS.map(([orderId, text, hoursAgo], index) => ({
    id: 64_001 + index,
    orderId,
    senderId: CUSTOMER_ID,
    text,
    create_date: daysAgo(hoursAgo / 24),
  }));
