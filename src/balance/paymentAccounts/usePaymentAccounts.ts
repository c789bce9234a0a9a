import { useState } from 'react';
import { Auth } from '@/core/auth';
import { Billing } from '@/core/billing';
import { ErrorHandler, handleError } from '@/core/failures/errorHandler';
import type { PaymentAccount } from '@/core/records/billing';
import { useInfiniteList } from '@/ui/lists/useInfiniteList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useAccountTypes } from './useAccountTypes';

/** The payout accounts of the signed-in user, with changes that show before the server has them. */
export function usePaymentAccounts() {
  const { list, data, show, ...paged } = useInfiniteList(() =>
    Billing.getItems('payment-accounts'),
  );
  const [primaryId, setPrimaryId] = useState<number>();
  const [deletedIds, setDeletedIds] = useState<number[]>([]);
  const types = useAccountTypes();
  const canAdd = data?.actions?.can_add === true;

  /** What may be added, and on which terms, can change with every reading. */
  const load = async () => {
    await paged.load();
    if (list.data.actions?.can_add) types.refresh();
  };

  const setPrimary = async ({ id }: PaymentAccount) => {
    easeOnIOS();
    setPrimaryId(id);
    try {
      await Billing.setPrimaryPaymentAccount(id);
      for (const account of list.objects) {
        list.update(account.id, { ...account, primary: account.id === id });
      }
      show();
    } catch (failure) {
      handleError(failure);
    }
    // Unless another one was chosen meanwhile.
    setPrimaryId((latest) => (latest === id ? undefined : latest));
  };

  const deletePA = async ({ id }: PaymentAccount) => {
    if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
    easeOnIOS();
    setDeletedIds((ids) => [...ids, id]);
    try {
      await Billing.deletePaymentAccount(id);
      list.remove(id);
      show();
      // There may be room for another one now.
      if (!canAdd) void load();
    } catch (failure) {
      handleError(failure);
      easeOnIOS();
      setDeletedIds((ids) => ids.filter((deleted) => deleted !== id));
    }
  };

  const accounts = data?.objects
    .filter(({ id }) => !deletedIds.includes(id))
    .map((account) =>
      primaryId === undefined ? account : { ...account, primary: account.id === primaryId },
    );

  return {
    ...paged,
    accounts,
    canAdd,
    types,
    load,
    setPrimary,
    deletePA,
  };
}
