import { Text } from 'react-native';
import { FadeInView } from '@/ui/motion/FadeInView';
import { useThemeStyles } from '@/ui/theme';

interface InputLabelProps {
  text: string;
  shown: boolean;
  topOffset?: boolean;
}

export function InputLabel({ text, shown, topOffset = true }: InputLabelProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <FadeInView animate={shown} style={{ marginTop: topOffset ? 16 : 4 }}>
      <Text
        numberOfLines={1}
        style={[baseStyles.inputLabel, txtStyles.txtUI2, txtStyles.fs12Regular]}
      >
        {text}
      </Text>
    </FadeInView>
  );
}
