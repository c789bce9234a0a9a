import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { InfoCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

interface CloseFormQuestionProps {
  pressSaveDraft: () => void;
  pressDelete: () => void;
  /** Goes on with the form. */
  cancel: () => void;
}

/** Asks whether to keep or delete an unfinished order. A visitor has no account to keep it in. */
export function CloseFormQuestion({ pressSaveDraft, pressDelete, cancel }: CloseFormQuestionProps) {
  const { dark, colors } = useThemeStyles();
  const { user } = useUser();
  const title = user ? translate('DRAFT_ORDER.DISCARD_TITLE') : 'Close order form?';
  const question = user
    ? translate('DRAFT_ORDER.DISCARD_INFO')
    : 'Are you sure you want to close this window and lose all your progress';

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <InfoCircleIcon color={dark ? themeColors.white : themeColors.black} />
        <AppText heading size={16} weight="semibold">
          {title}
        </AppText>
      </View>
      <AppText>{question}?</AppText>
      {user ? (
        <View style={styles.buttons}>
          <Button
            size={40}
            color="neutral9"
            txt={translate('DRAFT_ORDER.SAVE_DRAFT')}
            pressed={pressSaveDraft}
            extraStyles={styles.button}
          />
          <Button
            size={40}
            tone="white"
            txt={translate('DRAFT_ORDER.DELETE')}
            pressed={pressDelete}
            extraStyles={[styles.button, { backgroundColor: colors.cancel }]}
          />
        </View>
      ) : (
        <View style={styles.buttons}>
          <Button
            size={40}
            color="neutral9"
            txt={translate('CONFIRM')}
            pressed={pressDelete}
            extraStyles={styles.button}
          />
          <Button
            size={40}
            color="primary"
            txt={translate('CANCEL')}
            pressed={cancel}
            extraStyles={styles.button}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, paddingTop: 8, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '47.5%' },
});
