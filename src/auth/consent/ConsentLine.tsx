import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { DocumentName } from './DocumentName';

interface ConsentLineProps {
  opening: string;
  /** Names the terms and the privacy policy alone. */
  isShort: boolean;
  hasMargins: boolean;
  open: () => void;
}

/** Says under the buttons of a sign-in which documents the user accepts by going on. */
export function ConsentLine({ opening, isShort, hasMargins, open }: ConsentLineProps) {
  const { txtStyles } = useThemeStyles();
  const face = txtStyles.fs12SemiBold;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [hasMargins && styles.margins, pressed && styles.pressed]}
    >
      <AppText size={12} tone="second" center style={styles.sentence}>
        {opening}
        {'\n'}
        <DocumentName document="terms" face={face} />,{' '}
        <DocumentName document="privacy" face={face} />
        {!isShort && (
          <>
            , <DocumentName document="refund" face={face} /> {translate('PRIVACY_LINKS.AND')}{' '}
            <DocumentName document="conduct" face={face} />.
          </>
        )}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  margins: { marginHorizontal: 16 },
  pressed: { opacity: 0.6 },
  sentence: { lineHeight: 18 },
});
