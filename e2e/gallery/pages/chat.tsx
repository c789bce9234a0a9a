import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AttachButton } from '@/chat/composer/AttachButton';
import { Composer } from '@/chat/composer/Composer';
import { LockLine } from '@/chat/composer/LockLine';
import { ReplyBar } from '@/chat/composer/ReplyBar';
import { SendButton } from '@/chat/composer/SendButton';
import { Conversation } from '@/chat/conversation/Conversation';
import { EmptyChat } from '@/chat/conversation/EmptyChat';
import { kindOfMessage } from '@/chat/conversation/MessagesFrame';
import { ChatMessageRow } from '@/chat/message/ChatMessageRow';
import { RowActionsContext } from '@/chat/message/rowActions';
import { HireBanner } from '@/chat/screen/HireBanner';
import { ReplyIntroduction } from '@/chat/screen/ReplyIntroduction';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import type { BidProfile } from '@/core/records/bid';
import { AppText } from '@/ui/text/AppText';
import { Sample } from '../Sample';

const USER = 1;
const me = { _id: '1', name: 'ann', role: 'Customer' };
const writer = { _id: '2', name: 'Prof. Quill', role: 'Writer' };
const nothing = () => undefined;
const rowActions = {
  userId: USER,
  firstUnreadId: 6,
  hasEarlier: false,
  canReply: true,
  messageReply: nothing,
  scrollToReply: nothing,
  messageResend: nothing,
};

let ids = 0;
const said = (text: string, fields: Partial<ShownMessage> = {}): ShownMessage => {
  const id = ++ids;
  const createdAt = new Date(Date.now() - (20 - id) * 2.5 * 3600_000).toISOString();
  return { _id: id, id, text, createdAt, user: writer, sent: true, ...fields };
};

const first = said('Hello! I have read your instructions and can start today.');
const messages = [
  first,
  said('The order was completed', { system: true, user: undefined }),
  said('The order was canceled', { system: true, user: undefined }),
  said('Sounds great. Which sources will you use?', { user: me, received: true }),
  said(
    'Mostly these: https://www.example.org/library/sleep-and-memory/a-very-long-address-that-never-ends?page=12&chapter=3 and www.example.org.',
    { replyMessage: { id: 4, text: 'Sounds great. Which sources will you use?', user: me } },
  ),
  said('Donaudampfschifffahrtsgesellschaftskapitänsmützenabzeichenverordnung'.repeat(2)),
  said('A secret number', { hidden: true }),
  said('My secret number', { user: me, hidden: true }),
  said('This message was removed', { removed: { by_admin: true } }),
  said('👍 🎉'),
  said('On its way', { user: me, is_pending: true }),
  said('Can you add a chapter about dreams?', { user: me, is_pending: true, showError: true }),
];

const bid = {
  id: 2,
  nickname: 'Prof. Quill',
  avatar: null,
  stats: { rating: 4.8, reviews: 1200 },
  bid: { id: 3, price: 12_345 },
} as unknown as BidProfile;

export function ChatScreens() {
  const [text, setText] = useState('Two lines\nof text');
  return (
    <View style={styles.phone}>
      <HireBanner bid={bid} hire={nothing} />
      <RowActionsContext value={rowActions}>
        <Conversation
          messages={messages}
          idOf={({ _id }) => String(_id)}
          kindOf={kindOfMessage}
          leads={() => false}
          renderMessage={(message, older, newer) => (
            <ChatMessageRow message={message} older={older} newer={newer} />
          )}
        />
      </RowActionsContext>
      <ReplyBar replyMessage={first} clearReply={nothing} />
      <Composer
        text={text}
        changed={setText}
        start={
          <AttachButton pressed={nothing}>
            <AppText>+</AppText>
          </AttachButton>
        }
        end={<SendButton disabled={!text} pressed={nothing} />}
      />
    </View>
  );
}

export function ChatParts() {
  return (
    <>
      <Sample title="Introduces replies">
        <View style={{ height: 290 }}>
          <ReplyIntroduction close={nothing} />
        </View>
      </Sample>
      <Sample title="Without messages">
        <View style={{ height: 80 }}>
          <EmptyChat isReady />
        </View>
      </Sample>
      <Sample title="Closed" wide>
        <LockLine />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ phone: { height: 1500, marginHorizontal: -16 } });
