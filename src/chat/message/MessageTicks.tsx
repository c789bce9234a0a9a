import Check from 'lucide-react-native/icons/check';
import CheckCheck from 'lucide-react-native/icons/check-check';
import Clock from 'lucide-react-native/icons/clock';
import Info from 'lucide-react-native/icons/info';
import { View } from 'react-native';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { useThemeStyles } from '@/ui/theme';

const looks = {
  failed: { name: 'Not sent', Glyph: Info },
  sending: { name: 'Sending', Glyph: Clock },
  sent: { name: 'Sent', Glyph: Check },
  read: { name: 'Read', Glyph: CheckCheck },
};

function stateOf({ is_pending, showError, sent, received }: ShownMessage) {
  if (is_pending) return showError ? 'failed' : 'sending';
  if (received) return 'read';
  return sent ? 'sent' : undefined;
}

/** Whether the user's own message was sent and read. */
export function MessageTicks({ message }: { message: ShownMessage }) {
  const { colors } = useThemeStyles();
  const state = stateOf(message);
  if (!state) return null;
  const { name, Glyph } = looks[state];
  return (
    <View accessible role="img" aria-label={name}>
      <Glyph size={14} strokeWidth={2} color={state === 'failed' ? colors.danger : colors.ui2} />
    </View>
  );
}
