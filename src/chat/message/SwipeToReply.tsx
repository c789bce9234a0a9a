import Reply from 'lucide-react-native/icons/reply';
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { useSubscription } from '@/core/live/useSubscription';
import { useValue } from '@/core/live/useValue';
import { useThemeStyles } from '@/ui/theme';
import { rowSwipe } from './rowSwipe';

interface SwipeToReplyProps {
  children: ReactNode;
  onSelectMessage: () => void;
}

/** A swipe to the right answers the message; the arrow shows in the gap that it leaves. */
export function SwipeToReply({ children, onSelectMessage }: SwipeToReplyProps) {
  const { colors } = useThemeStyles();
  const [{ offset, hint, isHinted, selected, panHandlers }] = useState(rowSwipe);
  const isSwiped = useValue(isHinted);
  useSubscription<void>((listener) => selected.subscribe(listener), onSelectMessage);

  return (
    <>
      {isSwiped && (
        <Animated.View
          aria-hidden
          style={[styles.arrow, { opacity: hint, backgroundColor: colors.primary }]}
        >
          <Reply size={12} strokeWidth={2} color={colors.btnText} />
        </Animated.View>
      )}
      <Animated.View {...panHandlers} style={[styles.row, { transform: [{ translateX: offset }] }]}>
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  // A mouse that drags the row would mark its text instead.
  row: { userSelect: 'none' } as ViewStyle,
  arrow: {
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
