import { StyleSheet, View } from 'react-native';
import type { SavedCard } from '@/core/records/billing';
import { RowButton } from '@/ui/button/RowButton';
import { CreditCardTypeComponent } from '@/ui/cards/CreditCardTypeComponent';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { cardName } from './cardName';
import { RadioMark } from './RadioMark';

interface GatewayAccountProps {
  item: SavedCard;
  selectedCard?: SavedCard;
  selectCard: (card: SavedCard) => void;
  deleteGatewayAcc: (card: SavedCard) => void;
}

/** A saved card; a swipe shows how to delete it. */
export function GatewayAccount(props: GatewayAccountProps) {
  const { item, selectedCard, selectCard, deleteGatewayAcc } = props;
  const { baseStyles } = useThemeStyles();
  const isSelected = item.id === selectedCard?.id;
  return (
    <SwipeableRow
      isSwipeRight
      swipe={() => deleteGatewayAcc(item)}
      deleteName={`Delete ${cardName(item)}`}
      rightExtraStyle={styles.delete}
      rightExtraStyleBtn={styles.deleteButton}
    >
      <RowButton
        role="radio"
        checked={isSelected}
        onPress={() => selectCard(item)}
        style={[
          styles.row,
          baseStyles.bgUI8,
          isSelected && baseStyles.bgUI7,
          isSelected && baseStyles.borderPrimary,
        ]}
      >
        <RadioMark selected={isSelected} />
        <CreditCardTypeComponent width={24} height={15} cardType={item.card_type} />
        <View style={styles.texts}>
          <AppText>{cardName(item)}</AppText>
          <AppText size={12} tone="second">
            Exp. {item.exp}
          </AppText>
        </View>
      </RowButton>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingVertical: 6,
  },
  delete: { width: 54 },
  deleteButton: { width: 46, marginStart: 8, borderRadius: 12 },
});
