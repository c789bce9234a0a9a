import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button/Button';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { PageFoot } from '@/ui/PageFoot';
import { useThemeStyles } from '@/ui/theme';

interface FormPageProps {
  /** The text of the button at the bottom. */
  button: string;
  isReady: boolean;
  isBusy: boolean;
  submit: () => void;
  underCard?: ReactNode;
  overButton?: ReactNode;
  /** What stands in the card. */
  children: ReactNode;
}

/** A card with a few fields, and at the bottom the button that sends them. */
export function FormPage({
  button,
  isReady,
  isBusy,
  submit,
  underCard,
  overButton,
  children,
}: FormPageProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <KeyboardPage style={baseStyles.background} contentStyle={styles.page}>
      <View style={[styles.card, baseStyles.bgUI7]}>{children}</View>
      {underCard && <View style={styles.under}>{underCard}</View>}
      <PageFoot>
        {overButton && <View style={styles.over}>{overButton}</View>}
        <Button
          size={48}
          color="primary"
          txt={button}
          disabled={!isReady}
          loading={isBusy}
          pressed={submit}
        />
      </PageFoot>
      <LoadingOverlay quiet shown={isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12 },
  card: { paddingBottom: 16 },
  under: { margin: 16, marginBottom: 0, gap: 8 },
  over: { marginBottom: 12 },
});
