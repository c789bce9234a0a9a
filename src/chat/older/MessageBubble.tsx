import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { hasSelectedText } from '@/platform/touch/selectedText';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ChatFiles } from '../attachments/ChatFiles';
import { LinkedText } from '../conversation/LinkedText';
import { messageTime } from '../conversation/messageDates';
import { shownText } from './olderMessage';
import { StateMark } from './StateMark';

const TAIL = 8;

interface MessageBubbleProps {
  message: ShownMessage;
  isOwn: boolean;
  /** The next message is somebody else's. */
  endsRun: boolean;
  pressed: () => void;
}

/** A message under its author's name: the user's own on the right, others on the left. */
export function MessageBubble({ message, isOwn, endsRun, pressed }: MessageBubbleProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { user, createdAt, files = [], hidden } = message;
  const text = shownText(message);
  const ground = isOwn ? baseStyles.bgChatRight : baseStyles.bgUI7;
  const press = () => {
    if (!hasSelectedText()) pressed();
  };

  return (
    <View style={[styles.column, isOwn ? styles.right : styles.left]}>
      <Pressable accessibilityRole="button" onPress={press} style={styles.header}>
        <AppText size={12} weight="semibold" tone="primary" lines={1} style={styles.name}>
          {isOwn ? 'You' : user?.name}
        </AppText>
        <AppText size={12} tone="second">
          {createdAt && messageTime(createdAt)}
        </AppText>
        {isOwn && <StateMark message={message} />}
      </Pressable>
      {text.trim() !== '' && (
        <View style={styles.text}>
          <Pressable
            tabIndex={-1}
            onPress={press}
            style={[styles.bubble, ground, endsRun && (isOwn ? styles.endRight : styles.endLeft)]}
          >
            <LinkedText text={text} linkStyle={styles.link} />
          </Pressable>
          {endsRun && (
            <BubbleTailIcon
              isRight={isOwn}
              color={isOwn ? baseStyles.bgChatRight.backgroundColor : colors.ui7}
            />
          )}
        </View>
      )}
      {files.length > 0 && !hidden && <ChatFiles files={files} />}
    </View>
  );
}

/** The corner that points to the author. */
function BubbleTailIcon({ color, isRight }: { color: string; isRight: boolean }) {
  return (
    <View aria-hidden style={[styles.tail, isRight ? styles.tailRight : styles.tailLeft]}>
      <Svg width={TAIL} height={TAIL} viewBox="0 0 8 8">
        <Path d="M0 0v8h8C4.5 7.2 1.6 4.4 0 0z" fill={color} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, maxWidth: '84%', gap: 4 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end', marginStart: 'auto' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  name: { flexShrink: 1 },
  // A long address breaks within the bubble.
  text: { maxWidth: '100%' },
  bubble: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 12, cursor: 'auto' },
  link: { textDecorationLine: 'underline' },
  endRight: { borderBottomRightRadius: 0 },
  endLeft: { borderBottomLeftRadius: 0 },
  tail: { position: 'absolute', bottom: 0 },
  tailRight: { right: -TAIL },
  tailLeft: { left: -TAIL, transform: [{ scaleX: -1 }] },
});
