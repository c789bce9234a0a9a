import CircleCheck from 'lucide-react-native/icons/circle-check';
import Share2 from 'lucide-react-native/icons/share-2';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

export type FileAction = 'share' | 'delete' | 'select';

const ROWS = [
  { action: 'share', text: 'Share file', Icon: Share2 },
  { action: 'delete', text: translate('FILES_LIST.DELETE_FILE'), Icon: Trash2 },
  { action: 'select', text: 'Select file', Icon: CircleCheck },
] as const;

interface FilesPopoverProps {
  handleAction: (action: FileAction) => void;
  canDelete: boolean;
  multiSelect: boolean;
}

/** What can be done with a file of the phone. */
export function FilesPopover({ handleAction, canDelete, multiSelect }: FilesPopoverProps) {
  const { baseStyles, colors } = useThemeStyles();
  const offers = { share: true, delete: canDelete, select: multiSelect };
  return ROWS.filter(({ action }) => offers[action]).map(({ action, text, Icon }, index) => {
    const isDelete = action === 'delete';
    return (
      <Pressable
        key={action}
        role="menuitem"
        onPress={() => handleAction(action)}
        style={({ pressed }) => [
          styles.row,
          index > 0 && baseStyles.borderTopUI6,
          pressed && baseStyles.bgUI6,
        ]}
      >
        <AppText tone={isDelete ? 'danger' : 'main'}>{text}</AppText>
        <Icon size={16} color={isDelete ? colors.danger : colors.ui2} />
      </Pressable>
    );
  });
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
  },
});
