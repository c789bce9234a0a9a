import { FadeInView } from '@/ui/motion/FadeInView';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface InputLabelProps {
  text: string;
  shown: boolean;
  topOffset?: boolean;
}

export function InputLabel({ text, shown, topOffset = true }: InputLabelProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <FadeInView animate={shown} style={{ marginTop: topOffset ? 16 : 4 }}>
      <AppText size={12} tone="second" lines={1} style={baseStyles.inputLabel}>
        {text}
      </AppText>
    </FadeInView>
  );
}
