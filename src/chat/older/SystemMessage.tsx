import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { systemMessageKind } from '../message/systemMessages';

const glyphs = {
  changed: CircleAlert,
  reopened: RefreshCw,
  ended: CircleX,
  completed: CircleCheck,
};

function KindIcon({ text, color }: { text: string; color: string }) {
  const kind = systemMessageKind(text);
  if (!kind) return null;
  const Glyph = glyphs[kind];
  return <Glyph size={16} color={color} style={styles.icon} />;
}

/** A message of the system, centered in the conversation. */
export function SystemMessage({ text }: { text: string }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.message, baseStyles.bgUI8]}>
      <KindIcon text={text} color={colors.ui2} />
      <AppText size={12} center style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    maxWidth: '90%',
    marginVertical: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
  },
  // Browsers would shrink it beside a long text.
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
