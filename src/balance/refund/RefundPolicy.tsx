import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { openLegalPage } from '@/auth/consent/legalDocuments';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { Pressable } from '@/ui/button/Pressable';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { BulletPoint } from '@/ui/text/BulletPoint';
import { useThemeStyles } from '@/ui/theme';

/** What a customer should know before asking for a refund. */
export function RefundPolicy({ closePolicy }: { closePolicy: () => void }) {
  const { baseStyles, colors } = useThemeStyles();
  const name = translate('REFUND_POLICY.REFUND_POLICY_TXT');
  return (
    <View style={styles.sheet}>
      <View style={styles.title}>
        <AppText heading size={16} weight="semibold">
          {name}
        </AppText>
        <PressableScale accessibilityLabel="Close" hitSlop={12} handlePress={closePolicy}>
          <X size={18} color={colors.ui1} />
        </PressableScale>
      </View>
      <View style={baseStyles.borderTopUI6} />
      <AppText weight="semibold">{translate('REFUND_POLICY.NOTE')}:</AppText>
      <BulletPoint>{translate('REFUND_POLICY.TXT1')}.</BulletPoint>
      <BulletPoint>{translate('REFUND_POLICY.TXT2')}</BulletPoint>
      <Pressable accessibilityRole="link" onPress={() => void openLegalPage('refund')}>
        <AppText>
          {translate('REFUND_POLICY.MORE_DETAILS')}:{' '}
          <AppText tone="primary" style={styles.link}>
            {name}.
          </AppText>
        </AppText>
      </Pressable>
      <View style={styles.foot}>
        <Button size={48} color="green" txt={translate('GOT_IT')} pressed={closePolicy} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { textDecorationLine: 'underline' },
  foot: { marginTop: 'auto' },
});
