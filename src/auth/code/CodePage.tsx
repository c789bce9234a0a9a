import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { CodeField, isWholeCode } from '@/ui/code/CodeField';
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
  const [code, setCode] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [isRefused, setRefused] = useState(false);

  const submit = async (whole: string) => {
    setBusy(true);
    setRefused(Boolean(await check(whole)));
    setBusy(false);
  };

  const change = (text: string) => {
    setCode(text);
    setRefused(false);
    if (isWholeCode(text) && text !== code) void submit(text);
  };

  const startAgain = () => {
    // Digits that were typed after the new code was asked for stay.
    setCode((typed) => (typed === code ? '' : typed));
    setRefused(false);
  };

  return (
    <KeyboardPage style={baseStyles.background} contentStyle={styles.page}>
      {children}
      <View style={styles.field}>
        <CodeField
          label={translate('AUTH.TWO_AUTH.VERIFICATION_CODE')}
          value={code}
          change={change}
          isWrong={isRefused}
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
