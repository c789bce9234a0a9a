import { useEffect, useRef, useState } from 'react';
import { useMoneyMoves } from '@/core/billing/useMoneyMoves';
import { handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { notConfirmed } from '@/core/saving/sendOnce';
import { AppConfig } from '@/core/settings/config';
import { showAlert } from '@/platform/screen/alert';
import { type FundsType, isPaidBefore, payOnTop } from './payOnTop';

const CHECK_DELAY_MS = 1000;
const DONE_DELAY_MS = 1500;

const checks = { funds: Orders.checkFunds, bonus: Orders.checkBonus };

const isAllowed = (dollars: string) => Number(dollars) > 0 && Number(dollars) < AppConfig.maxAmount;

interface FundsOptions {
  order: Order;
  type: FundsType;
  refreshBalance: () => Promise<unknown>;
  /** The amount has been paid, now or earlier. */
  done: (dollars: string, isNew: boolean) => void;
  /** The server does not take it; the user has been told why. */
  refused?: () => void;
}

interface FundsState {
  /** Dollars, as typed. */
  amount: string;
  /** Cents to deposit first; nothing until this very amount has been checked. */
  missing?: number;
  step?: 'typing' | 'checking' | 'unchecked' | 'paying' | 'paid';
}

/**
 * Pays an amount from the balance. A check counts only for the amount that was checked, and the
 * screen pays only once.
 */
export function useFunds({ order, type, refreshBalance, done, refused }: FundsOptions) {
  const [state] = useState(() => new ValueSubject<FundsState>({ amount: '' }));
  const { amount, missing, step } = useValue(state);
  const update = (fields: Partial<FundsState>) => state.next({ ...state.value, ...fields });
  const hasPaid = () => state.value.step === 'paying' || state.value.step === 'paid';
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const tell = (failure: unknown) => {
    handleError(failure);
    if (isRefusal(failure)) refused?.();
  };

  const check = async () => {
    const { amount: dollars } = state.value;
    const isWanted = () => state.value.amount === dollars && !hasPaid();
    clearTimeout(timer.current);
    if (!isAllowed(dollars) || hasPaid()) return undefined;
    update({ missing: undefined, step: 'checking' });
    try {
      const { amount_to_deposit } = await checks[type](order.id, dollars);
      if (!isWanted()) return undefined;
      update({ missing: amount_to_deposit, step: undefined });
      return amount_to_deposit;
    } catch (failure) {
      if (!isWanted()) return undefined;
      tell(failure);
      update({ step: 'unchecked' });
      return undefined;
    }
  };

  /**
   * Pays, unless an equal earlier payment went through and the user does not want to pay again. If
   * the balance does not cover the amount, it only looks for that payment.
   */
  const pay = async (isCovered = true) => {
    if (hasPaid()) return;
    const { amount: dollars } = state.value;
    update({ step: 'paying' });
    let isNew = true;
    try {
      isNew = !(await isPaidBefore(order.id, type, dollars));
      if (isNew && !isCovered) return update({ step: undefined });
      if (isNew) await payOnTop(order.id, type, dollars);
    } catch (failure) {
      // An alert, because the user has to read it before paying again, also after a new sign-in.
      if (failure === notConfirmed) {
        showAlert('Your payment is not confirmed', notConfirmed.message, [{ text: 'Got It' }]);
      } else tell(failure);
      void refreshBalance();
      // After a refusal the amount has to be checked again.
      update({ step: 'unchecked', ...(isRefusal(failure) && { missing: undefined }) });
      return;
    }
    update({ step: 'paid' });
    void refreshBalance();
    await later(DONE_DELAY_MS);
    appEvents.emit('updateOrder', order.id);
    done(dollars, isNew);
  };
  const checkAndPay = async () => {
    if ((await check()) === 0) await pay();
  };

  useMoneyMoves(() => void check());

  return {
    amount,
    missing,
    isPaying: step === 'paying',
    /** True once the amount is checked, or its check has failed: then a press repeats it. */
    isReady: isAllowed(amount) && (step === undefined || step === 'unchecked'),
    change(text: string) {
      if (hasPaid() || text === state.value.amount) return;
      update({ amount: text, missing: undefined, step: 'typing' });
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void check(), CHECK_DELAY_MS);
    },
    /** After a failed check the amount is checked first. */
    pay: () => (missing === 0 ? pay() : checkAndPay()),
    /** Resolves with the cents to deposit first; undefined after a failure or if already paid. */
    async askDeposit() {
      await pay(false);
      return state.value.step === undefined ? check() : undefined;
    },
    /** Pays an amount without a press, if the balance covers it. */
    async payAmount(dollars: string) {
      if (hasPaid()) return;
      update({ amount: dollars });
      await checkAndPay();
    },
  };
}
