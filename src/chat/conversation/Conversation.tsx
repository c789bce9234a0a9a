import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordRow } from '@/ui/lists/RecordRow';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { NewestButton } from './NewestButton';

/** About the height of a short message with its author. */
const USUAL_HEIGHT = 76;
/** Earlier messages load when the reader is this many screen heights away from the oldest one. */
const EARLIER_AT = 1;
/** A reader this close to the end follows new messages; a fraction of the screen's height. */
const FOLLOW_WITHIN = 0.15;

/** A reader this far from the end (in points) gets a button that leads back there. */
const AWAY = 150;

const MIDDLE = 0.5;

interface Row<Message> {
  message: Message;
  older?: Message;
  newer?: Message;
}

export interface ConversationHandle {
  /** Brings a message into the middle of the view. */
  show: (id: string) => void;
}

interface ConversationProps<Message> {
  ref?: Ref<ConversationHandle>;
  /** Oldest first, and never empty: an empty chat has a view of its own. */
  messages: readonly Message[];
  /** Stays the same for as long as the message is shown. */
  idOf: (message: Message) => string;
  /** Messages of one kind look alike and are of about the same height. */
  kindOf: (message: Message) => string;
  /** Called again only when the message or one of its neighbors has changed. */
  renderMessage: (message: Message, older?: Message, newer?: Message) => ReactNode;
  /** Whether a new message scrolls to the end, as the user's own does. */
  leads: (message: Message) => boolean;
  /** The reader comes near the oldest message. */
  onEarlier?: () => void;
  /** Above the oldest message, and below the newest. */
  header?: ReactElement;
  footer?: ReactElement;
  /** Whether a tap acts while the keyboard is open. If false, the tap only closes the keyboard. */
  keepsTaps?: boolean;
}

const isSameRow = <Message,>(one: Row<Message>, other: Row<Message>) =>
  one.message === other.message && one.older === other.older && one.newer === other.newer;

/**
 * The messages of a chat. It opens at the newest one and stays there while more arrive; whoever
 * reads further up is not moved, neither by new messages nor by earlier ones.
 */
export function Conversation<Message>({
  ref,
  messages,
  idOf,
  kindOf,
  renderMessage,
  leads,
  onEarlier,
  header,
  footer,
  keepsTaps = true,
}: ConversationProps<Message>) {
  const list = useRef<LegendListRef>(null);
  const [isAway, setAway] = useState(false);
  const [openings, setOpenings] = useState(0);

  /**
   * Draws the list anew, since it opens at its end. Scrolling there would rely on estimated heights
   * of rows that were not drawn yet.
   */
  const showNewest = () => {
    setOpenings(openings + 1);
    setAway(false);
  };

  useImperativeHandle(ref, () => ({
    show: (key) => void list.current?.scrollToKey({ key, animated: true, viewPosition: MIDDLE }),
  }));

  const newest = messages.at(-1);
  useChangeEffect(() => {
    // A list that follows its end scrolls by itself; another scroll would stop that.
    if (newest && leads(newest) && !list.current?.getState().isFollowingEnd) showNewest();
  }, [newest && idOf(newest)]);

  const rows = messages.map((message, at): Row<Message> => ({
    message,
    older: messages[at - 1],
    newer: messages[at + 1],
  }));

  return (
    <View style={styles.fill}>
      <LegendList
        key={openings}
        ref={list}
        data={rows}
        keyExtractor={({ message }) => idOf(message)}
        itemsAreEqual={isSameRow}
        renderItem={({ item: { message, older, newer } }) => (
          <RecordRow of={message} draw={() => renderMessage(message, older, newer)} />
        )}
        estimatedItemSize={USUAL_HEIGHT}
        // Rows are reused for other messages: state inside a row needs the message's id as its key.
        recycleItems
        // Reusing rows of similar messages keeps scrolling smooth.
        getItemType={({ message }) => kindOf(message)}
        alignItemsAtEnd
        initialScrollAtEnd
        maintainScrollAtEnd
        maintainScrollAtEndThreshold={FOLLOW_WITHIN}
        maintainVisibleContentPosition
        onStartReached={onEarlier}
        onStartReachedThreshold={EARLIER_AT}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          const below = contentSize.height - layoutMeasurement.height - contentOffset.y;
          setAway(below > AWAY);
        }}
        scrollEventThrottle={100}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps={keepsTaps ? 'handled' : 'never'}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        style={styles.fill}
      />
      {isAway && <NewestButton pressed={showNewest} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
