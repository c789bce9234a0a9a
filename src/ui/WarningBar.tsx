import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from './theme';

/** Stands in the place of a screen's main button and says why there is none. */
export function WarningBar({ text }: { text: string }) {
  const { btnStyles } = useThemeStyles();
  return (
    <View accessibilityRole="alert" style={[styles.bar, btnStyles.btnRed]}>
      <AppText size={16} tone="onButton" center>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
  },
});
