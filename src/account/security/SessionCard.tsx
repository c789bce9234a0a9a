import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { accountDate } from '@/core/profile/accountDate';
import type { WebSession } from '@/core/records/session';
import { translate } from '@/core/texts';
import { RowButton } from '@/ui/button/RowButton';
import { DividedRow } from '@/ui/DividedRow';
import { AppText } from '@/ui/text/AppText';
import { capitalized } from '@/ui/text/capitalized';
import { useThemeStyles } from '@/ui/theme';

const CURRENT = ` (${capitalized(translate('SECURITY.CURRENT'))})`;

interface SessionCardProps {
  session: WebSession;
  press: () => void;
}

/** A device that is signed in. */
export function SessionCard({ session, press }: SessionCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { device, ip, last_activity } = session;
  return (
    <RowButton
      role="button"
      onPress={press}
      style={[styles.card, baseStyles.bgUI7, baseStyles.brUI6]}
    >
      <View style={styles.texts}>
        <AppText size={16}>
          {device}
          {session.current && (
            <AppText size={16} tone="success">
              {CURRENT}
            </AppText>
          )}
        </AppText>
        <DividedRow wraps>
          <AppText size={12} tone="second">
            {translate('SECURITY.IP')}: {ip}
          </AppText>
          <AppText size={12} tone="second">
            {translate('SECURITY.LAST_ACTIVE')}: {accountDate(last_activity)}
          </AppText>
        </DividedRow>
      </View>
      <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />
    </RowButton>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
  },
  texts: { flex: 1, gap: 4 },
});
