import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { Pressable } from './Pressable';

interface TextLinkProps {
  text: string;
  press: () => void;
}

/** An underlined text that opens something. */
export function TextLink({ text, press }: TextLinkProps) {
  const { txtStyles } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={10}
      onPress={press}
      style={({ pressed }) => ({ opacity: pressed ? 0.6 : 1 })}
    >
      <AppText tone="primary" style={txtStyles.txtUnderlineLink}>
        {text}
      </AppText>
    </Pressable>
  );
}
