import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { TextField, type TextFieldHandle } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SearchBarProps {
  /** Called for every change, and with an empty text when the search is cleared or canceled. */
  onChangeText: (text: string) => void;
  /** The search is the whole screen, and "Cancel" leaves it. */
  leave?: () => void;
}

/** A search field with buttons to clear and to cancel the search. */
export function SearchBar({ onChangeText, leave }: SearchBarProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const field = useRef<TextFieldHandle>(null);
  const [text, setText] = useState('');
  const { focused, focusHandlers } = useFocus();

  const change = (next: string) => {
    setText(next);
    onChangeText(next);
  };
  const cancel = () => {
    change('');
    field.current?.blur();
    leave?.();
  };

  return (
    <View style={[styles.bar, baseStyles.bgUI7]}>
      <View style={[styles.box, baseStyles.br4, baseStyles.bgUI6, baseStyles.brUI5]}>
        <Search size={16} color={colors.ui2} />
        <TextField
          ref={field}
          value={text}
          onChangeText={change}
          accessibilityLabel={translate('SEARCH')}
          placeholder={translate('SEARCH')}
          placeholderTextColor={colors.ui2}
          autoFocus={leave !== undefined}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          {...focusHandlers}
          style={[styles.field, txtStyles.fs14Regular, txtStyles.txtUI1]}
        />
        {text !== '' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear"
            hitSlop={12}
            onPress={() => change('')}
          >
            <CircleX size={16} color={colors.ui2} />
          </Pressable>
        )}
      </View>
      {(leave || focused || text !== '') && (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={cancel} style={styles.cancel}>
          <AppText>{translate('CANCEL')}</AppText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  box: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
  },
  field: { flex: 1, minWidth: 0, height: '100%', paddingVertical: 0 },
  cancel: { paddingStart: 12, paddingVertical: 8 },
});
