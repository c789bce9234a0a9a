import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

export interface ListHandlers {
  navigateToHireWriter: () => void;
  unblockWr: () => unknown;
}

interface ListButtonProps extends ListHandlers {
  writer: PublicProfile;
  invited: boolean;
  /** The writer is shown in the list of blocked writers. */
  showUnblock: boolean;
}

/** What a customer can do with a writer of the directory. */
export function ListButton({ writer, invited, showUnblock, ...handlers }: ListButtonProps) {
  const { colors } = useThemeStyles();
  if (invited) {
    return (
      <View accessible style={styles.invited}>
        <CircleCheck size={20} color={colors.primary} />
        <AppText weight="semibold">{translate('INVITE.EXPERT_INVITED')}</AppText>
      </View>
    );
  }
  if (showUnblock) {
    return (
      <Button
        size={48}
        color="neutral9"
        icon="refresh"
        txt={translate('BLOCK_WRITER.UNBLOCK')}
        // The row goes a moment later, and a second press would hit the next one.
        disabled={!writer.is_blocked}
        pressed={handlers.unblockWr}
      />
    );
  }
  if (writer.is_blocked) return null;
  return (
    <Button
      size={48}
      color="green"
      icon="userPlus"
      txt={translate('INVITE.HIRE_WRITER')}
      pressed={handlers.navigateToHireWriter}
    />
  );
}

const styles = StyleSheet.create({
  invited: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 8 },
});
