import { ScrollView, StyleSheet, View } from 'react-native';
import { whyNotLoaded } from '@/core/failures/whyNotLoaded';
import type { DepositGateway, SavedCard } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { NotLoaded } from '@/ui/NotLoaded';
import { AppText } from '@/ui/text/AppText';
import { formColumn, useThemeStyles } from '@/ui/theme';
import { Processing } from '../payment/Processing';
import { AmountCard } from './AmountCard';
import { GatewayAccount } from './GatewayAccount';
import { useSavedCards } from './useSavedCards';

interface ListGatewayAccountsProps {
  type: DepositGateway;
  /** Dollars. */
  amount: number | string;
  /** Also called without a press when no card is saved. */
  addCard: () => unknown;
  proceed: (card: SavedCard) => unknown;
}

/** Offers the cards that a gateway remembers, or a new one. */
export function ListGatewayAccounts({ type, amount, addCard, proceed }: ListGatewayAccountsProps) {
  const { baseStyles } = useThemeStyles();
  const { cards, selected, failure, load, select, askToRemove } = useSavedCards(type, addCard);

  if (failure) {
    const text = whyNotLoaded(failure);
    return <NotLoaded title="Your cards could not be loaded" text={text} retry={load} />;
  }
  if (!cards?.length) return <Processing />;
  return (
    <>
      <ScrollView contentContainerStyle={formColumn}>
        <AmountCard amount={amount} />
        <View style={[styles.card, baseStyles.bgUI7]}>
          <AppText heading weight="semibold">
            Recent cards:
          </AppText>
          <View
            role="radiogroup"
            aria-label={translate('DEPOSIT.RECENT_CARDS')}
            style={styles.cards}
          >
            {cards.map((card) => (
              <GatewayAccount
                key={card.billing_id}
                item={card}
                selectedCard={selected}
                selectCard={select}
                deleteGatewayAcc={askToRemove}
              />
            ))}
          </View>
          <Button
            size={48}
            color="neutral9"
            icon="card"
            txt={translate('DEPOSIT.NEW_CARD')}
            pressed={addCard}
          />
        </View>
      </ScrollView>
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color="primary"
          txt={translate('DEPOSIT.PROCEED')}
          disabled={!selected}
          pressed={() => selected && proceed(selected)}
        />
      </FadedFoot>
    </>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, padding: 16, borderRadius: 12, gap: 12 },
  cards: { gap: 8 },
});
