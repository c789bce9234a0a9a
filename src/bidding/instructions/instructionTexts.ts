import { type TextKey, translate } from '@/core/texts';

export type InstructionKind = 'public' | 'private' | 'notif';

type Step = [lead: TextKey, rest: TextKey];

interface Instruction {
  title: TextKey;
  subtitle?: TextKey;
  steps?: Step[];
  /** Centered below the title, instead of steps. */
  paragraphs?: TextKey[];
  button: TextKey;
}

const browse: Step = ['BIDDING_MODALS.BROWSE_WRITERS', 'BIDDING_MODALS.REVIEW_THEIR_RATINGS'];

export const instructions: Record<InstructionKind, Instruction> = {
  public: {
    title: 'BIDDING_MODALS.ORDER_CREATED',
    subtitle: 'BIDDING_MODALS.HERE_ARE_YOU',
    steps: [
      ['BIDDING_MODALS.RECEIVE_BIDS', 'BIDDING_MODALS.COMPARE_PRICE'],
      browse,
      ['BIDDING_MODALS.HIRE_WRITER', 'BIDDING_MODALS.YOUR_ORDER'],
    ],
    button: 'BIDDING_MODALS.GOT_IT',
  },
  private: {
    title: 'BIDDING_MODALS.PRIVATE_ORDER_CREATED',
    subtitle: 'BIDDING_MODALS.HERE_ARE_YOU',
    steps: [
      browse,
      ['BIDDING_MODALS.INVITE_WRITER', 'BIDDING_MODALS.BID_ON_YOUR_ORDER'],
      ['BIDDING_MODALS.HIRE_WRITER', 'BIDDING_MODALS.THOSE_WHO_ACCEPTED'],
    ],
    button: 'BIDDING_MODALS.GET_STARTED',
  },
  notif: {
    title: 'NOTIFICATIONS.INSTRUCTIONS.p1',
    paragraphs: ['NOTIFICATIONS.INSTRUCTIONS.p2', 'NOTIFICATIONS.INSTRUCTIONS.p3'],
    button: 'NOTIFICATIONS.OK_GOT_IT',
  },
};

export const sentence = (key: TextKey) => `${translate(key)}.`;
