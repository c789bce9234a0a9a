import { z } from 'zod';
import type { ChatRateInfo, RateReason } from '@/core/records/chat';
import type { Account } from '../records/account';
import type { ChatRow } from '../records/talk';
import { refuse, validate } from '../server/refusal';
import type { World } from '../server/world';
import { typeOf } from './chats';

const PRAISE: RateReason[] = [
  { code: 'quick_answers', description: 'Answers quickly' },
  { code: 'clear_words', description: 'Explains the work clearly' },
  { code: 'friendly', description: 'Friendly and polite' },
];
const BLAME: RateReason[] = [
  { code: 'slow_answers', description: 'Slow to answer' },
  { code: 'hard_to_follow', description: 'Hard to follow' },
  { code: 'impolite', description: 'Impolite' },
];
const REASONS = { 1: BLAME, 2: BLAME, 3: BLAME, 4: [...PRAISE, ...BLAME], 5: PRAISE };

const feedback = z.object({
  rate: z.int().min(1, 'Choose a rate from 1 to 5.').max(5, 'Choose a rate from 1 to 5.'),
  reasons: z.array(z.string()).default([]),
  comment: z.string().trim().max(2000, 'This comment is too long.').optional(),
});

const hasSpoken = ({ messages, writerId }: ChatRow) =>
  messages.some(({ senderId }) => senderId === writerId);

/** Customers rate a chat once the writer has said something in it. */
export function rateInfo({ state }: World, { user }: Account, chat: ChatRow): ChatRateInfo {
  const given = state.chatRates.find(({ chatId }) => chatId === chat.id);
  return {
    rate: given?.rate ?? null,
    can_update_rate: user.role === 'customer' && hasSpoken(chat),
    allowed_reasons: REASONS,
  };
}

export function rateChat(world: World, person: Account, chat: ChatRow, body: unknown): void {
  const { rate, reasons, comment } = validate(feedback, body);
  if (!rateInfo(world, person, chat).can_update_rate) {
    refuse('permission_denied', 'This chat can not be rated.');
  }
  const allowed: RateReason[] = REASONS[rate as keyof typeof REASONS];
  const chosen = allowed.filter(({ code }) => reasons.includes(code));
  if (chosen.length < reasons.length) refuse('invalid_reason', 'There is no such reason.');
  const { chatRates } = world.state;
  world.state.chatRates = [
    ...chatRates.filter(({ chatId }) => chatId !== chat.id),
    {
      chatId: chat.id,
      writerId: chat.writerId,
      stage: typeOf(world, chat) === 'ORDER' ? 'workstream' : 'bidding',
      rate,
      reasons: chosen.map(({ description }) => description),
      comment,
    },
  ];
}
