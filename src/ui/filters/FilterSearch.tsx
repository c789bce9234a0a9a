import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { TextField } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { useThemeStyles } from '@/ui/theme';

const fading = { transitionProperty: 'opacity', transitionDuration: 200 } as const;

/** The search field of a filter sheet. `onChangeText` is called at once for every change. */
export function FilterSearch({ onChangeText }: { onChangeText: (text: string) => void }) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus();
  const [text, setText] = useState('');
  const isEmpty = text === '';

  const change = (next: string) => {
    setText(next);
    onChangeText(next);
  };

  return (
    <View style={styles.box}>
      <TextField
        value={text}
        onChangeText={change}
        accessibilityLabel={translate('SEARCH')}
        placeholder={translate('SEARCH')}
        placeholderTextColor={colors.ui2}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        {...focusHandlers}
        style={[
          baseStyles.bgInput,
          txtStyles.fs14Regular,
          txtStyles.txtUI1,
          styles.field,
          focused && baseStyles.inputFocus,
        ]}
      />
      <View style={[styles.icon, styles.start]}>
        <Search size={20} strokeWidth={2} color={focused ? colors.primary : colors.ui1} />
      </View>
      <Animated.View
        aria-hidden={isEmpty}
        style={[styles.icon, styles.end, fading, isEmpty && styles.unseen]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Clear"
          disabled={isEmpty}
          hitSlop={8}
          onPress={() => change('')}
        >
          <X size={20} strokeWidth={2} color={colors.ui1} />
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 16, marginBottom: 8 },
  field: {
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: 40,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    textAlignVertical: 'center',
  },
  icon: { position: 'absolute', top: 8 },
  start: { start: 12, pointerEvents: 'none' },
  end: { end: 12, opacity: 1 },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
