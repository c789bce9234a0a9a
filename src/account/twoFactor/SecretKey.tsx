import Check from 'lucide-react-native/icons/check';
import Copy from 'lucide-react-native/icons/copy';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { copyText } from '@/platform/clipboard';
import { named } from '@/platform/named';
import { Pressable } from '@/ui/button/Pressable';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const COPIED_SHOWN_MS = 2000;

/** The key to type into an authenticator app; a tap copies it. */
export function SecretKey({ value }: { value: string }) {
  const { baseStyles, colors } = useThemeStyles();
  const [copied, setCopied] = useState(false);

  const copy = async () => {
    try {
      await copyText(value);
    } catch (failure) {
      handleError(failure);
      return;
    }
    easeOnIOS();
    setCopied(true);
    setTimeout(() => setCopied(false), COPIED_SHOWN_MS);
  };

  const Icon = copied ? Check : Copy;
  return (
    <Pressable
      accessibilityRole="button"
      {...(copied ? named('Copied') : named('Copy the key', value))}
      onPress={() => void copy()}
      style={({ pressed }) => [styles.box, baseStyles.bgInput, pressed && styles.pressed]}
    >
      <AppText weight="semibold" style={styles.key}>
        {value}
      </AppText>
      <Icon size={20} strokeWidth={1.5} color={copied ? colors.success : colors.ui2} />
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
