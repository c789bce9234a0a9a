import { StyleSheet, View } from 'react-native';
import type { Provider } from '@/auth/social/providers';
import type { SocialAccount } from '@/core/records/account';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { RowButton } from '@/ui/button/RowButton';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ProviderMark } from './ProviderMark';

interface LinkedAccountRowProps {
  provider: Provider;
  /** Nothing while it is not linked. */
  account?: SocialAccount;
  press: () => unknown;
}

/** An account at another service, or the way to link one. */
export function LinkedAccountRow({ provider, account, press }: LinkedAccountRowProps) {
  const { baseStyles } = useThemeStyles();
  const look = [styles.row, baseStyles.bgUI7, baseStyles.brUI6];
  if (!account) {
    return (
      <RowButton role="button" onPress={() => void press()} style={look}>
        <ProviderMark provider={provider} />
        <AppText>Link {provider.title}</AppText>
      </RowButton>
    );
  }
  const name = [account.first_name, account.last_name].filter(Boolean).join(' ');
  return (
    <View style={look}>
      <ProviderMark provider={provider} avatar={account.avatar} />
      <AppText style={styles.name}>{name || provider.title}</AppText>
      <Button
        size={32}
        color="neutral6"
        txt={translate('SECURITY.UNLINK')}
        accessibilityLabel={`Unlink ${provider.title}`}
        pressed={() => void press()}
        extraStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
  },
  name: { flex: 1 },
  button: { width: 'auto', paddingHorizontal: 16 },
});
