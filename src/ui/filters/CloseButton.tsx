import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgComponent, svgList } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';

export function CloseButton({ pressed }: { pressed: () => void }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel="Close"
      hitSlop={8}
      handlePress={pressed}
      style={[baseStyles.filterCloseBtn, styles.button]}
    >
      <SvgComponent url={svgList.close} size={16} color={colors.ui1} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
