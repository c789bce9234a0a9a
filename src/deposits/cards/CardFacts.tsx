import { StyleSheet, View } from 'react-native';
import type { SavedCard } from '@/core/records/billing';
import { CardBrandLogo } from '@/ui/cards/CardBrandLogo';
import { AppText } from '@/ui/text/AppText';
import { cardName } from './cardName';

/** Brand, number and date of a card. In a narrow row the date wraps, not the number. */
export function CardFacts({ card }: { card: SavedCard }) {
  return (
    <View style={styles.card}>
      <CardBrandLogo width={24} height={15} cardType={card.card_type} />
      <View style={styles.texts}>
        <AppText>{cardName(card).replace('**** ', '****\u00a0')}</AppText>
        <AppText size={12} tone="second">
          Exp. {card.exp}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
});
