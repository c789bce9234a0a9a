import { Animated, PanResponder, type PanResponderGestureState } from 'react-native';
import { Subject, ValueSubject } from '@/core/live/subject';

/** A shorter move is not a swipe: the finger also moves a little during a press. */
const ROLL = 5;
/** The row moves this far; a longer swipe answers the message. */
const REACH = 50;
/** From here on the reply arrow shows. */
const HINT_FROM = 10;
const FADE = { duration: 300, delay: 50, useNativeDriver: true };
const RETURN = { toValue: 0, duration: 200, useNativeDriver: true };

const isRightward = ({ dx, dy }: PanResponderGestureState) => dx > ROLL && dx > Math.abs(dy);

/** The swipe of one row to the right. Other drags are left to the list. */
export function rowSwipe() {
  const offset = new Animated.Value(0);
  const hint = new Animated.Value(0);
  const isHinted = new ValueSubject(false);
  const selected = new Subject<void>();

  const show = (isShown: boolean) => {
    if (isShown === isHinted.value) return;
    isHinted.next(isShown);
    Animated.timing(hint, { toValue: isShown ? 1 : 0, ...FADE }).start();
  };
  const end = (way: number) => {
    show(false);
    if (way > REACH) selected.next();
    Animated.timing(offset, RETURN).start();
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_event, way) => isRightward(way),
    onPanResponderMove: (_event, { dx }) => {
      if (dx > 0 && dx <= REACH) offset.setValue(dx);
      show(dx > HINT_FROM);
    },
    // On iOS the list would take the finger over and end the swipe.
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_event, { dx }) => end(dx),
    onPanResponderTerminate: () => end(0),
  });
  return { offset, hint, isHinted, selected, panHandlers };
}
