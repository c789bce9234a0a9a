import Eye from 'lucide-react-native/icons/eye';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { translate } from '@/core/texts';
import { dropDraggedClicks } from '@/platform/touch/mouseDrag';
import { Pressable } from '@/ui/button/Pressable';
import { useThemeStyles } from '@/ui/theme';
import { DraggedIcon } from './DraggedIcon';

interface SwipeableRowProps {
  children: ReactNode;
  /** Has the delete action on its right side. */
  isSwipeRight?: boolean;
  /** In the notification list: has the read action on its left side. */
  isSwipeLeft?: boolean;
  type?: 'notifications';
  /** Called when the user takes the action. */
  swipe: () => void;
  /** The delete action's name for screen readers. */
  deleteName?: string;
  rightIconSize?: number;
  rightExtraStyle?: StyleProp<ViewStyle>;
  rightExtraStyleBtn?: StyleProp<ViewStyle>;
}

/** A list row that a sideways swipe opens to show an action. */
export function SwipeableRow({
  children,
  isSwipeRight = false,
  isSwipeLeft = false,
  type,
  swipe,
  deleteName = translate('DELETE'),
  rightIconSize = 22,
  rightExtraStyle,
  rightExtraStyleBtn,
}: SwipeableRowProps) {
  const { baseStyles, colors } = useThemeStyles();
  const row = useRef<SwipeableMethods>(null);
  const content = useRef<View>(null);

  useEffect(() => (content.current ? dropDraggedClicks(content.current) : undefined), []);

  const notifications = type === 'notifications';

  const remove = () => {
    row.current?.close();
    swipe();
  };
  const opened = () => {
    if (!notifications) return;
    swipe();
    row.current?.close();
  };

  return (
    <Swipeable
      ref={row}
      friction={2}
      leftThreshold={100}
      rightThreshold={40}
      overshootRight={false}
      onSwipeableOpen={opened}
      renderRightActions={
        isSwipeRight
          ? (_progress, drag) => (
              <View style={[styles.right, rightExtraStyle]}>
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={deleteName}
                  onPress={remove}
                  style={[baseStyles.rightActionDelete, rightExtraStyleBtn]}
                >
                  <DraggedIcon drag={drag}>
                    <Trash2 size={rightIconSize} strokeWidth={2.5} color={colors.btnText} />
                  </DraggedIcon>
                </Pressable>
              </View>
            )
          : undefined
      }
      renderLeftActions={
        notifications && isSwipeLeft
          ? (_progress, drag) => (
              <View style={baseStyles.leftActionNotifications}>
                <DraggedIcon drag={drag}>
                  <Eye size={28} strokeWidth={1.5} color={colors.btnText} />
                </DraggedIcon>
              </View>
            )
          : undefined
      }
    >
      <View ref={content}>{children}</View>
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  right: { width: 72 },
});
