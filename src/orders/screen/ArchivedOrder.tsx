import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FormControl } from '@/ui/forms/formControl';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { AppText } from '@/ui/text/AppText';
import { useWork } from '@/ui/useWork';
import { ArchivePicture } from './ArchivePicture';

const RULES = { isRequired: true, isPassword: true, minLength: 6 };

/** An archived order. The customer can restore it with the password of the account. */
export function ArchivedOrder({ order: { id } }: { order: Order }) {
  const [password, setPassword] = useState(() => FormControl.control('', RULES));
  const [isSubmitted, setSubmitted] = useState(false);
  const { isBusy, run } = useWork();

  const bringBack = async () => {
    await changeOrder(
      id,
      () => Orders.unArchiveOrder(id, password.value),
      ({ archived }) => !archived,
    );
    appEvents.emit('handleChanges', { id, archived: false });
    appEvents.emit('updateOrder', id);
  };
  const submit = () => {
    setSubmitted(true);
    if (password.valid && !isBusy) void run(bringBack);
  };

  return (
    <KeyboardPage contentStyle={styles.page}>
      <View style={styles.told}>
        <ArchivePicture />
        <AppText heading size={20} weight="semibold" center>
          {translate('ARCHIVED_ORDER.THIS_ORDER_IS_ARCHIVED')}
        </AppText>
        <AppText tone="second" center>
          {translate('ARCHIVED_ORDER.TO_UNARCHIVE_ENTER_PASS')}:
        </AppText>
      </View>
      <Input
        type="password"
        value={password.value}
        changeInput={(text) => setPassword((field) => FormControl.setValue(text, field))}
        isInvalid={isSubmitted && !password.valid}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <View style={styles.button}>
        <Button
          size={48}
          color="primary"
          txt={translate('ARCHIVED_ORDER.UNARCHIVE')}
          disabled={!password.valid}
          pressed={submit}
        />
      </View>
      <LoadingOverlay shown={isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 32 },
  told: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  button: { margin: 16 },
});
