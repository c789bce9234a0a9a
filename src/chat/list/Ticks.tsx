import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

const LINE = {
  fill: 'none',
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

const ChatListSentTick = ({ color }: { color: string }) => (
  <Svg width={12} height={10} viewBox="0 0 12 10">
    <Path d="M1 5.4 4.2 8.6 11 1.4" stroke={color} {...LINE} />
  </Svg>
);

const ChatListReadTicks = ({ color }: { color: string }) => (
  <Svg width={14} height={9} viewBox="0 0 14 9">
    <Path d="M.9 4.9 3.6 7.7 9 1.3M6.4 7.3l.4.4 6.3-6.4" stroke={color} {...LINE} />
  </Svg>
);

/** Whether the user's own message has been read. */
export function Ticks({ isRead }: { isRead: boolean }) {
  const { colors } = useThemeStyles();
  const Tick = isRead ? ChatListReadTicks : ChatListSentTick;
  return (
    <View role="img" aria-label={isRead ? 'Read' : 'Sent'}>
      <Tick color={colors.ui4} />
    </View>
  );
}
