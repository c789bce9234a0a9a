import Check from 'lucide-react-native/icons/check';
import CheckCheck from 'lucide-react-native/icons/check-check';
import { View } from 'react-native';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { ClockIcon, InfoCircleIconSmall } from '@/ui/icons';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { isWithheld } from './olderMessage';

function stateOf({ hidden, is_pending, showError, received }: ShownMessage) {
  if (hidden) return undefined;
  if (is_pending) return showError ? 'Not sent' : 'Sending';
  return received ? 'Read' : 'Sent';
}

/** Whether the user's own message was sent, read or removed by a moderator. */
export function StateMark({ message }: { message: ShownMessage }) {
  const { colors } = useThemeStyles();
  const state = stateOf(message);
  const hidden = colors.pick(themeColors.lightHiddenMessage, themeColors.darkHiddenMessage);
  return (
    <>
      {state && (
        <View accessible role="img" aria-label={state}>
          {state === 'Sending' && <ClockIcon size={14} color={colors.primary} />}
          {state === 'Not sent' && <ClockIcon size={14} color={colors.danger} />}
          {state === 'Sent' && <Check size={14} color={colors.primary} />}
          {state === 'Read' && <CheckCheck size={14} color={colors.primary} />}
        </View>
      )}
      {isWithheld(message) && (
        <View accessible role="img" aria-label="Hidden">
          <InfoCircleIconSmall color={hidden} />
        </View>
      )}
    </>
  );
}
