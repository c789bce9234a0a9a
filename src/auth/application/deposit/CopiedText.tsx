import Copy from 'lucide-react-native/icons/copy';
import { StyleSheet } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { copyText } from '@/platform/device/clipboard';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface CopiedTextProps {
  before: string;
  /** What a tap anywhere on the line copies. */
  text: string;
  isQuoted?: boolean;
}

const copy = (text: string) =>
  copyText(text).then(() => showFlash('Copied to clipboard', 'success'), handleError);

/** A line of text; a tap copies a part of it. */
export function CopiedText({ before, text, isQuoted = false }: CopiedTextProps) {
  const { txtStyles, colors } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => void copy(text)}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <AppText size={12} style={styles.text}>
        {before}
        <AppText size={12} weight="semibold" tone="primary" style={txtStyles.txtUnderlineLink}>
          {isQuoted ? `"${text}"` : text}
        </AppText>
        {isQuoted && '.'}
      </AppText>
      <Copy size={16} color={colors.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  pressed: { opacity: 0.6 },
  // A browser would push the icon out beside a long address.
  text: { flex: 1, minWidth: 0 },
});
