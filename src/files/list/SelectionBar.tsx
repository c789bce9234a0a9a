import type { LucideIcon } from 'lucide-react-native';
import Share2 from 'lucide-react-native/icons/share-2';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

export const SELECTION_BAR_HEIGHT = 85;
const SLIDES = { transitionProperty: 'height' as const, transitionDuration: 1000 };

interface SelectionBarProps {
  isVisible: boolean;
  canDelete: boolean;
  isBusy: boolean;
  filesDelete: () => void;
  filesShare: () => void;
}

/** What can be done with all chosen files, at the foot of their list. */
export function SelectionBar({
  isVisible,
  canDelete,
  isBusy,
  filesDelete,
  filesShare,
}: SelectionBarProps) {
  const { baseStyles, colors } = useThemeStyles();
  const height = isVisible ? SELECTION_BAR_HEIGHT : 0;
  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[baseStyles.filesBottomBoard, styles.board, SLIDES, { height }]}
    >
      {isVisible && isBusy && (
        <ActivityIndicator accessibilityLabel="Working on the files" color={colors.primary} />
      )}
      {isVisible && !isBusy && (
        <>
          {canDelete && <BoardButton icon={Trash2} name="Delete files" press={filesDelete} />}
          <View style={styles.space} />
          <BoardButton icon={Share2} name="Share files" press={filesShare} />
        </>
      )}
    </Animated.View>
  );
}

interface BoardButtonProps {
  icon: LucideIcon;
  name: string;
  press: () => void;
}

function BoardButton({ icon: Icon, name, press }: BoardButtonProps) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale accessibilityLabel={name} handlePress={press} style={styles.button}>
      <Icon size={24} color={colors.primary} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  board: { overflow: 'hidden' },
  space: { flex: 1 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
