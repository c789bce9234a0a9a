import { useEffect, useEffectEvent, useState } from 'react';
import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import type { DepositGateway, SavedCard } from '@/core/records/billing';
import { deleteRecord } from '@/core/saving/deleteRecord';
import { translate } from '@/core/texts';
import { confirm } from '@/ui/confirm';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useRecord } from '@/ui/reading/useRecord';
import { maskStart } from './cardName';

/** The cards that a gateway remembers, of which one is chosen. */
export function useSavedCards(gateway: DepositGateway, whenEmpty: () => unknown) {
  const { record, failure, load, change } = useRecord(async () => {
    const saved = (await Billing.getAccounts(gateway)) ?? [];
    return { cards: saved.map((card) => ({ ...card, card: maskStart(card.card) })) };
  });
  const [selected, setSelected] = useState<SavedCard>();
  const tap = useHaptic('light');

  const isEmpty = record?.cards.length === 0;
  const goOn = useEffectEvent(() => void whenEmpty());
  useEffect(() => {
    if (isEmpty) goOn();
  }, [isEmpty]);

  const remove = async ({ id }: SavedCard) => {
    try {
      await deleteRecord(
        () => Billing.deleteCard(id, gateway),
        async () => (await Billing.getAccounts(gateway)).some((card) => card.id === id),
      );
      easeOnIOS();
      setSelected(undefined);
      change(({ cards }) => ({ cards: cards.filter((card) => card.id !== id) }));
    } catch (reason) {
      handleError(reason);
    }
  };

  return {
    cards: record?.cards,
    selected,
    failure: record ? undefined : failure,
    load,
    select(card: SavedCard) {
      easeOnIOS();
      setSelected(card);
      tap();
    },
    askToRemove: (card: SavedCard) =>
      confirm(
        {
          title: translate('DEPOSIT.DELETE_CARD'),
          text: 'Confirm that you want delete card',
          no: 'No',
          yes: 'Yes',
          destructive: true,
        },
        () => remove(card),
      ),
  };
}
