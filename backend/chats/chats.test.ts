import type { ChatListItem, ChatMessage, CrmChat } from '@/core/records/chat';
import { testClients } from '../../scripts/testClients';
import { WITH_BIDS } from '../records/seededOrders';
import { type ApiClient, apiClient } from '../server/apiClient';
import { until } from '../server/until';

const ORDER_CHAT = 62_001;
const BID_CHAT = 62_003;

const { backend, customer, writer } = testClients();

const listOf = async (who: ApiClient, isActive = true) =>
  (await who.call<{ objects: ChatListItem[] }>('GET', `/chat/?is_active=${isActive}`)).body.objects;

it('stores a message once, however often it comes', async () => {
  const line = await writer.join(ORDER_CHAT);
  const message = { command: 'send', front_id: 'twice-1', text: 'Once' };
  line.send(message);
  line.send(message);
  await until(() => line.frames.filter(({ front_id }) => front_id === 'twice-1').length === 2);
  const path = `/crm_chat/${ORDER_CHAT}/messages/?limit=2`;
  const { body } = await customer.call<{ objects: ChatMessage[] }>('GET', path);
  expect(body.objects.map(({ text }) => text)).toEqual([expect.stringMatching('outline'), 'Once']);
});

it('refuses what does not belong there, with the reason', async () => {
  const stranger = await apiClient(backend, backend.accounts.applicant);
  expect((await stranger.call('GET', `/crm_chat/${ORDER_CHAT}/`)).status).toBe(404);
  const outside = await stranger.join(ORDER_CHAT);
  outside.send({ command: 'send', front_id: 'stranger', text: 'Hello' });
  await until(() => outside.frames.length === 2);
  expect(outside.frames).toEqual(
    Array(2).fill({ error: expect.objectContaining({ code: 'not_found' }) }),
  );
  stranger.close();

  const line = await writer.join(ORDER_CHAT);
  const send = (more: object) =>
    line.send({ command: 'send', front_id: 'refused', text: '', ...more });
  send({});
  send({ files_ids: [1] });
  send({ text: 'Yes', reply_message_id: 1 });
  send({ front_id: '../x', text: 'No id' });
  await until(() => line.frames.length === 5);
  expect(line.frames.slice(1).map(({ error }) => error)).toMatchObject([
    { code: 'empty_message' },
    { code: 'file_not_found' },
    { code: 'reply_not_found' },
    { error_map: { front_id: expect.anything() } },
  ]);
});

it('counts what is unread in lists and badges alike', async () => {
  const [first] = await listOf(customer);
  expect(first).toMatchObject({ order_id: WITH_BIDS, new_messages: 1, bids: [{}, {}] });
  const line = await customer.join(ORDER_CHAT);
  const last = backend.state.chats[0]?.messages.at(-1)?.id;
  const before = customer.frames.length;
  line.send({ command: 'last_seen_message', message_id: last });
  await until(() => customer.frames.slice(before).some(({ stream }) => stream === 'chat_badges'));
  expect((await listOf(customer)).find(({ chat_id }) => chat_id === ORDER_CHAT)?.new_messages).toBe(
    0,
  );
  expect((await listOf(writer)).find(({ chat_id }) => chat_id === ORDER_CHAT)).toMatchObject({
    last_message_is_read: true,
  });
});

it('closes the chats with those who were not hired', async () => {
  const order = backend.state.orders.find(({ id }) => id === WITH_BIDS)!;
  const line = await writer.join(BID_CHAT);
  order.contract = { writerId: 2014, share: 70, created: '', completed: null, moves: [] };
  order.status = 'IN_PROGRESS';
  await customer.call('POST', '/comments/description/create/', { order: WITH_BIDS, text: 'Begun' });
  await until(() => line.frames.some(({ lock }) => lock === true));
  expect((await writer.call<CrmChat>('GET', `/crm_chat/${BID_CHAT}/`)).body.status).toBe('CLOSED');
  line.send({ command: 'send', front_id: 'too-late', text: 'Wait!' });
  await until(() =>
    line.frames.some(({ error }) => (error as { code?: string })?.code === 'chat_closed'),
  );
});
