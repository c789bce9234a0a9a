import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button/Button';
import type { ButtonIconKey } from '@/ui/button/ButtonIcon';
import type { ButtonColor, ButtonSize } from '@/ui/button/buttonLook';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface LeaveReviewComponentProps {
  descriptionText: string;
  txtButton: string;
  colorButton: ButtonColor;
  sizeButton: ButtonSize;
  leftSvgUrl: ButtonIconKey;
  pressAction: () => void;
}

export function LeaveReviewComponent({
  descriptionText,
  txtButton,
  colorButton,
  sizeButton,
  leftSvgUrl,
  pressAction,
}: LeaveReviewComponentProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <AppText>{descriptionText}</AppText>
      <Button
        size={sizeButton}
        color={colorButton}
        icon={leftSvgUrl}
        txt={txtButton}
        pressed={pressAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 16, borderRadius: 12 } });
