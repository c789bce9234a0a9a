import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { CodeField, isWholeCode } from '@/ui/code/CodeField';
import { useTypedCode } from '@/ui/code/useTypedCode';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useThemeStyles } from '@/ui/theme';

interface CodePageProps {
  /** Runs as soon as the code is whole, and on "Verify". Resolves with whether it was refused. */
  check: (code: string) => Promise<boolean | void>;
  /** What stands between the field and the button. It calls `startAgain` when a new code was sent. */
  offer?: (startAgain: () => void) => ReactNode;
  children: ReactNode;
}

/** Texts, the field for a one-time code and its button. */
export function CodePage({ check, offer, children }: CodePageProps) {
  const { baseStyles } = useThemeStyles();
  const { code, change, setWrong, startAgain, field } = useTypedCode();
  const [isBusy, setBusy] = useState(false);

  const submit = async (whole: string) => {
    setBusy(true);
    setWrong(Boolean(await check(whole)));
    setBusy(false);
  };

  const changeAndCheck = (text: string) => {
    change(text);
    if (isWholeCode(text) && text !== code) void submit(text);
  };

  return (
    <KeyboardPage style={baseStyles.background} contentStyle={styles.page}>
      {children}
      <View style={styles.field}>
        <CodeField
          {...field}
          label={translate('AUTH.TWO_AUTH.VERIFICATION_CODE')}
          change={changeAndCheck}
        />
      </View>
      {offer?.(startAgain)}
      <Button
        size={48}
        color="green"
        txt={translate('VERIFY.VERIFY_CODE')}
        disabled={!isWholeCode(code)}
        loading={isBusy}
        pressed={() => void submit(code)}
      />
      <LoadingOverlay quiet shown={isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingTop: 24 },
  field: { marginVertical: 24 },
});
