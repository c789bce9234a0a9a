import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { OnOffBadge } from './OnOffBadge';

/** The header's title, which says how it stands. */
export function TwoFactorTitle({ isOn }: { isOn: boolean }) {
  return (
    <View style={styles.title}>
      <AppText heading size={16} weight="semibold" lines={1} style={styles.text}>
        {translate('TWO_FACTOR.TITLE')}
      </AppText>
      <OnOffBadge isOn={isOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
