import { StyleSheet } from 'react-native';
import type { SavedCard } from '@/core/records/billing';
import { RowButton } from '@/ui/button/RowButton';
import { RadioMark } from '@/ui/choice/RadioMark';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { useThemeStyles } from '@/ui/theme';
import { CardFacts } from './CardFacts';
import { cardName } from './cardName';

interface GatewayAccountProps {
  item: SavedCard;
  selectedCard?: SavedCard;
  selectCard: (card: SavedCard) => void;
  deleteGatewayAcc: (card: SavedCard) => void;
}

/** A saved card. A swipe uncovers the button that deletes it. */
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
        <CardFacts card={item} />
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
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  delete: { width: 54 },
  deleteButton: { width: 46, marginStart: 8, borderRadius: 12 },
});
