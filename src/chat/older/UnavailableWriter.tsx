import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/texts';
import { openMessenger } from '@/platform/messenger/messenger';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Stands in the place of the composer when the writer's account is locked. */
export function UnavailableWriter() {
  const { baseStyles, colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.block, baseStyles.bgUI7, { paddingBottom: 16 + bottom }]}>
      <View style={styles.row}>
        <SvgIcon url={svgList.chatInfo} color={colors.ui1} />
        <AppText size={12} style={styles.text}>
          We apologize, but this writer is unavailable. Please contact support for assistance.
        </AppText>
      </View>
      <PressableScale
        handlePress={() => void openMessenger('conversations')}
        style={[styles.button, baseStyles.bgUI9]}
      >
        <Headset size={16} color={colors.ui1} />
        <AppText>{translate('AUTH.CONTACT_SUPPORT')}</AppText>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 100, padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderRadius: 12,
  },
});
