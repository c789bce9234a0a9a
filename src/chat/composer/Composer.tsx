import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/texts';
import { growsWithText } from '@/platform/touch/textInput';
import { useThemeStyles } from '@/ui/theme';

interface ComposerProps {
  text: string;
  changed: (text: string) => void;
  /** The attach button, and the send button. */
  start?: ReactNode;
  end: ReactNode;
  minHeight?: number;
}

/** The field for a message; it grows with the text. */
export function Composer({ text, changed, start, end, minHeight = 60 }: ComposerProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const placeholder = translate('CHAT_GENERAL.TYPE_YOUR_MESSAGE');
  return (
    <View style={[baseStyles.bgUI7, { paddingBottom: bottom }]}>
      <View style={[styles.row, { minHeight }]}>
        {start}
        <TextInput
          multiline
          value={text}
          onChangeText={changed}
          accessibilityLabel="Message"
          placeholder={placeholder}
          placeholderTextColor={colors.ui2}
          selectionColor={colors.primary}
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          allowFontScaling={false}
          style={[styles.input, growsWithText, txtStyles.fs14Regular, txtStyles.txtUI1]}
        />
        {end}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 8, paddingVertical: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    maxHeight: 132,
    paddingVertical: 11,
    paddingHorizontal: 8,
    textAlignVertical: 'center',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
