import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { OnOffBadge } from './OnOffBadge';

/** On screens narrower than this, in points, the title takes two lines. */
const NARROW = 360;

/** The header's title, which says whether two-factor authentication is on. */
export function TwoFactorTitle({ isOn }: { isOn: boolean }) {
  const isNarrow = useWindowDimensions().width < NARROW;
  return (
    <View style={styles.title}>
      <AppText
        heading
        center
        size={isNarrow ? 14 : 16}
        weight="semibold"
        lines={2}
        style={styles.text}
      >
        {translate('TWO_FACTOR.TITLE')}
      </AppText>
      <OnOffBadge isOn={isOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 12 },
  text: { flexShrink: 1 },
});
