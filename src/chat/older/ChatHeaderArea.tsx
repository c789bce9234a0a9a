import { StyleSheet } from 'react-native';
import Animated, { SlideInUp } from 'react-native-reanimated';
import { openOrderOfChat } from '@/core/chats/openChat';
import { useUser } from '@/core/contexts/user';
import type { Routes } from '@/core/navigation';
import type { BidProfile } from '@/core/records/bid';
import { Pressable } from '@/ui/button/Pressable';
import { SvgIcon, svgList } from '@/ui/icons';
import { OrderStatus } from '@/ui/OrderStatus';
import { AppText } from '@/ui/text/AppText';
import { shortened } from '@/ui/text/shortened';
import { useThemeStyles } from '@/ui/theme';
import { ChatWriterCard } from '../hire/ChatWriterCard';
import { orderStatusOf } from '../orderStatusOf';

const LONGEST_TOPIC = 25;
const SLIDE_MS = 500;

interface ChatHeaderAreaProps {
  chat: Routes['Chat']['chat'];
  /** The writer whom the customer can hire here. */
  writer?: BidProfile;
  hire: () => void;
}

/** The order that the chat is about, and the writer who can be hired for it. */
export function ChatHeaderArea({ chat, writer, hire }: ChatHeaderAreaProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { isWriter } = useUser();
  const { order_id: id, topic } = chat;
  const status = orderStatusOf(chat, isWriter);
  const hasOrder = Boolean(id && topic);
  if (!hasOrder && !writer) return null;
  return (
    <Animated.View entering={SlideInUp.delay(SLIDE_MS).duration(SLIDE_MS)} style={styles.area}>
      {id && topic && (
        <Pressable
          accessibilityRole="button"
          accessibilityHint="Opens the order"
          onPress={() => openOrderOfChat(id)}
          style={[styles.order, baseStyles.bgUI7]}
        >
          {status && <OrderStatus order={{ status }} />}
          <AppText weight="semibold">#{id}</AppText>
          <AppText lines={1} style={styles.topic}>
            {shortened(topic, LONGEST_TOPIC, LONGEST_TOPIC)}
          </AppText>
          <SvgIcon url={svgList.arrowRightChat} color={colors.ui2} />
        </Pressable>
      )}
      {writer && <ChatWriterCard wr={writer} bid={writer.bid} hirePress={hire} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 43,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  topic: { flex: 1 },
});
