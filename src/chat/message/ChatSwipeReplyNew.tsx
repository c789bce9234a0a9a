import Reply from 'lucide-react-native/icons/reply';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type PanResponderGestureState, PanResponder, StyleSheet } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** The row follows the finger so far, and a longer way answers the message. */
const REACH = 50;
/** From here on the arrow shows. */
const HINT_FROM = 10;
const FADE = { duration: 300, delay: 50, useNativeDriver: true };
const RETURN = { toValue: 0, duration: 200, useNativeDriver: true };

const isRightward = ({ dx, dy }: PanResponderGestureState) => dx > 0 && dx > Math.abs(dy);

interface ChatSwipeReplyNewProps {
  children: ReactNode;
  onSelectMessage: () => void;
}

/** A swipe to the right answers the message; other drags are left to the list. */
export function ChatSwipeReplyNew({ children, onSelectMessage }: ChatSwipeReplyNewProps) {
  const { colors } = useThemeStyles();
  const [isSwiped, setSwiped] = useState(false);
  const select = useRef(onSelectMessage);
  useEffect(() => {
    select.current = onSelectMessage;
  });

  const [{ offset, opacity, handlers }] = useState(() => {
    const offset = new Animated.Value(0);
    const opacity = new Animated.Value(0);
    let isShown = false;
    const hint = (shows: boolean) => {
      if (shows === isShown) return;
      isShown = shows;
      setSwiped(shows);
      Animated.timing(opacity, { toValue: shows ? 1 : 0, ...FADE }).start();
    };
    const release = (isSelected: boolean) => {
      hint(false);
      if (isSelected) select.current();
      Animated.timing(offset, RETURN).start();
    };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, way) => isRightward(way),
      onPanResponderMove: (_event, { dx }) => {
        if (dx > 0 && dx <= REACH) offset.setValue(dx);
        hint(dx > HINT_FROM);
      },
      onPanResponderRelease: (_event, { dx }) => release(dx > REACH),
      onPanResponderTerminate: () => release(false),
    });
    return { offset, opacity, handlers: panHandlers };
  });

  return (
    <>
      {isSwiped && (
        <Animated.View aria-hidden style={[styles.hint, { opacity, backgroundColor: colors.primary }]}>
          <Reply size={12} strokeWidth={2} color={colors.btnText} />
        </Animated.View>
      )}
      <Animated.View {...handlers} style={{ transform: [{ translateX: offset }] }}>
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    left: 12,
    top: '50%',
    width: 20,
    height: 20,
    marginTop: -10,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
