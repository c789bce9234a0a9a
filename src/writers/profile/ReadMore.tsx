import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Longer texts never fit. */
const SHORT_TEXT = 100;

interface ReadMoreProps {
  text: string;
  /** What shows of a long text at first. */
  numberOfLines: number;
  /** The whole text is shown elsewhere, by `customHandler`. */
  isCustomHandle?: boolean;
  customHandler?: () => void;
}

/** A text of which a few lines show until the reader asks for the rest. */
export function ReadMore({
  text,
  numberOfLines,
  isCustomHandle = false,
  customHandler,
}: ReadMoreProps) {
  const { txtStyles } = useThemeStyles();
  const [isOpen, setOpen] = useState(false);
  // A short text is first drawn with one more line: if it fills that line, it is too long.
  const [overflows, setOverflows] = useState(text.length > SHORT_TEXT ? true : undefined);
  const shownLines = overflows === undefined ? numberOfLines + 1 : numberOfLines;
  const { lineHeight } = txtStyles.fs14Regular;

  return (
    <View style={styles.block}>
      <AppText
        lines={isOpen ? undefined : shownLines}
        style={styles.text}
        onLayout={({ nativeEvent }) =>
          setOverflows(
            (known) => known ?? nativeEvent.layout.height > (numberOfLines + 0.5) * lineHeight,
          )
        }
      >
        {text}
      </AppText>
      {overflows && (
        <Pressable
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => (isCustomHandle ? customHandler?.() : setOpen(!isOpen))}
        >
          <AppText tone="primary" style={txtStyles.txtUnderlineLink}>
            {isOpen ? 'Show less' : 'Read more'}
          </AppText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: 2 },
  text: { maxWidth: '100%' },
});
