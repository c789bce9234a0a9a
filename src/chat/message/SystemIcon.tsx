import Info from 'lucide-react-native/icons/info';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { systemMessageKind } from './systemMessages';

const glyphs = { changed: Info, reopened: RefreshCw, ended: X, completed: Info };

/** Says what a message of the system is about, in the place of an author's picture. */
export function SystemIcon({ text }: { text: string }) {
  const { colors } = useThemeStyles();
  const kind = systemMessageKind(text);
  const Glyph = kind ? glyphs[kind] : Info;
  const disc = kind && { backgroundColor: kind === 'ended' ? colors.danger : colors.primary };
  return (
    <View aria-hidden style={[styles.disc, disc]}>
      <Glyph size={20} strokeWidth={1.5} color={kind ? colors.btnText : colors.ui2} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
