import Check from 'lucide-react-native/icons/check';
import Copy from 'lucide-react-native/icons/copy';
import { StyleSheet } from 'react-native';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useCopy } from '@/ui/useCopy';

/** Allows a line break in the middle: a single letter on the second line is easily missed. */
function inHalves(key: string) {
  const middle = Math.ceil(key.length / 2);
  return `${key.slice(0, middle)}\u200b${key.slice(middle)}`;
}

/** The key to type into an authenticator app; a tap copies it. */
export function SecretKey({ value }: { value: string }) {
  const { baseStyles, colors } = useThemeStyles();
  const { isCopied, copy } = useCopy(value);
  const Icon = isCopied ? Check : Copy;
  return (
    <Pressable
      accessibilityRole="button"
      {...(isCopied ? labelAndValue('Copied') : labelAndValue('Copy the key', value))}
      onPress={copy}
      style={({ pressed }) => [styles.box, baseStyles.bgInput, pressed && styles.pressed]}
    >
      <AppText weight="semibold" style={styles.key}>
        {inHalves(value)}
      </AppText>
      <Icon size={20} strokeWidth={1.5} color={isCopied ? colors.success : colors.ui2} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    minHeight: 48,
    padding: 12,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  pressed: { opacity: 0.6 },
  key: { flex: 1, minWidth: 0 },
});
