import { MANAGER_ID } from '../records/people';
import type { ChatRow } from '../records/talk';
import { accountById, type World } from '../server/world';
import { say } from './messages';

/** A manager begins the interview of an applicant. */
export function openInterview(world: World, applicantId: number): ChatRow {
  const { state } = world;
  const chat: ChatRow = {
    id: state.newId(),
    orderId: null,
    writerId: applicantId,
    messages: [],
    isClosed: false,
  };
  state.chats.push(chat);
  const name = accountById(world, applicantId)?.info.first_name;
  const text = `Hello ${name ?? ''}! Thank you for your documents. When would you have half an hour to talk?`;
  say(world, chat, { senderId: MANAGER_ID, text });
  return chat;
}
