import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Auth } from '@/core/auth';
import { Billing } from '@/core/billing';
import { ErrorHandler, handleError } from '@/core/failures/errorHandler';
import { useFrames } from '@/core/live/useFrames';
import type { PaymentAccount } from '@/core/records/billing';
import { deleteRecord } from '@/core/saving/deleteRecord';
import { makeChange } from '@/core/saving/makeChange';
import { oneByOne } from '@/core/saving/oneByOne';
import { usePagedList } from '@/ui/lists/usePagedList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { useAccountTypes } from './useAccountTypes';

/** Sends one request after the other, so that the account chosen last becomes the primary one. */
const inTurn = oneByOne();

/** The payout accounts of the signed-in user, with changes that show before the server has them. */
export function usePaymentAccounts() {
  const paged = usePagedList(() => Billing.getItems('payment-accounts'), { isLive: true });
  const { rows, pager } = paged;
  const [primaryId, setPrimaryId] = useState<number>();
  const [deletedIds, setDeletedIds] = useState<number[]>([]);
  const types = useAccountTypes();

  const isFocused = useIsFocused();
  useChangeEffect(() => {
    if (isFocused) void pager.load();
  }, [isFocused]);

  // A verified account reaches writers as a notification, and applicants as a finished step.
  useFrames(['application', 'in-app-notifications'], () => void pager.refresh());

  const actions = paged.data?.actions;
  const canAdd = actions?.can_add === true;
  // What may be added, and on which terms, can change with every reading.
  const refreshTypes = useEffectEvent(types.refresh);
  useEffect(() => {
    if (actions?.can_add) refreshTypes();
  }, [actions]);

  const setPrimary = async ({ id }: PaymentAccount) => {
    easeOnIOS();
    setPrimaryId(id);
    try {
      await inTurn(() =>
        makeChange({
          send: () => Billing.setPrimaryPaymentAccount(id),
          read: () => Billing.getPaymentAccountItem(id),
          isDone: ({ primary }) => primary,
        }),
      );
      for (const account of rows ?? []) pager.merge(account.id, { primary: account.id === id });
    } catch (failure) {
      handleError(failure);
      // It may have been refused because another phone has changed or deleted it.
      void pager.refresh();
    }
    // Keeps the choice if another account was chosen meanwhile.
    setPrimaryId((latest) => (latest === id ? undefined : latest));
  };

  const deleteAccount = async ({ id }: PaymentAccount) => {
    if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
    easeOnIOS();
    setDeletedIds((ids) => [...ids, id]);
    try {
      await deleteRecord(
        () => Billing.deletePaymentAccount(id),
        () => Billing.getPaymentAccountItem(id),
      );
      pager.remove(id);
      // With one account less, another one may be added again.
      if (!canAdd) void pager.load();
    } catch (failure) {
      handleError(failure);
      easeOnIOS();
      setDeletedIds((ids) => ids.filter((deleted) => deleted !== id));
    }
  };

  const accounts = rows
    ?.filter(({ id }) => !deletedIds.includes(id))
    .map((account) =>
      primaryId === undefined ? account : { ...account, primary: account.id === primaryId },
    );

  return { ...paged, rows: accounts, canAdd, types, setPrimary, deleteAccount };
}
