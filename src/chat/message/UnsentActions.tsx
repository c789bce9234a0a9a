import { StyleSheet, View } from 'react-native';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useRowActions } from './rowActions';

/** Below a message that has not reached the server. */
export function UnsentActions({ message }: { message: ShownMessage }) {
  const { messageResend } = useRowActions();
  return (
    <View style={styles.row}>
      <Button
        size={32}
        color="primary"
        icon="undoCancel"
        txt={translate('CHAT_GENERAL.RESEND')}
        pressed={() => messageResend(message, 'resend')}
        extraStyles={styles.button}
      />
      <Button
        size={32}
        color="neutral7"
        icon="deleteIcon"
        txt={translate('CHAT_GENERAL.DELETE')}
        pressed={() => messageResend(message, 'delete')}
        extraStyles={styles.button}
      />
      <View style={styles.rest} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 8 },
  // On a narrow screen the empty rest of the row shrinks first.
  button: { flexGrow: 2, flexShrink: 0, width: 'auto', minWidth: 118 },
  rest: { flex: 1 },
});
