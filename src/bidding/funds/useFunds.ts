import { useEffect, useRef, useState } from 'react';
import { useMoneyMoves } from '@/core/billing/useMoneyMoves';
import { handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { AppConfig } from '@/core/settings/config';
import { type FundsType, payOnTop } from './payOnTop';

const CHECK_DELAY_MS = 1000;
const DONE_DELAY_MS = 1500;

const checks = { funds: Orders.checkFunds, bonus: Orders.checkBonus };

const isAllowed = (dollars: string) => Number(dollars) > 0 && Number(dollars) < AppConfig.maxAmount;

interface FundsOptions {
  order: Order;
  type: FundsType;
  refreshBalance: () => Promise<unknown>;
  /** The amount has been paid. */
  done: (dollars: string) => void;
}

/**
 * Pays an amount from the balance. What a check has answered holds for its own amount only, and
 * the screen pays once.
 */
export function useFunds({ order, type, refreshBalance, done }: FundsOptions) {
  const [amount, setAmount] = useState('');
  /** Cents to deposit first; nothing until this very amount has been checked. */
  const [missing, setMissing] = useState<number>();
  const [step, setStep] = useState<'typing' | 'checking' | 'unchecked' | 'paying' | 'paid'>();
  const latest = useRef('');
  const hasPaid = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const check = async () => {
    const dollars = latest.current;
    clearTimeout(timer.current);
    if (!isAllowed(dollars) || hasPaid.current) return undefined;
    setMissing(undefined);
    setStep('checking');
    try {
      const { amount_to_deposit } = await checks[type](order.id, dollars);
      if (latest.current !== dollars || hasPaid.current) return undefined;
      setMissing(amount_to_deposit);
      setStep(undefined);
      return amount_to_deposit;
    } catch (failure) {
      if (latest.current !== dollars || hasPaid.current) return undefined;
      handleError(failure);
      setStep('unchecked');
      return undefined;
    }
  };

  const pay = async () => {
    if (hasPaid.current) return;
    hasPaid.current = true;
    setStep('paying');
    let paid: string;
    try {
      paid = await payOnTop(order.id, type, latest.current);
    } catch (failure) {
      handleError(failure);
      hasPaid.current = false;
      void refreshBalance();
      // After a refusal the amount has to be checked again.
      if (isRefusal(failure)) setMissing(undefined);
      setStep('unchecked');
      return;
    }
    setStep('paid');
    void refreshBalance();
    await later(DONE_DELAY_MS);
    appEvents.emit('updateOrder', order.id);
    done(paid);
  };

  const checkAndPay = async () => {
    const dollars = latest.current;
    const left = await check();
    if (left === 0 && latest.current === dollars) await pay();
  };
  useMoneyMoves(() => void check());

  return {
    amount,
    missing,
    isPaying: step === 'paying',
    /** Nothing can be pressed before the amount on the screen has been checked. */
    isReady: isAllowed(amount) && (step === undefined || step === 'unchecked'),
    check,

    change(text: string) {
      if (hasPaid.current || text === latest.current) return;
      latest.current = text;
      setAmount(text);
      setMissing(undefined);
      setStep('typing');
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void check(), CHECK_DELAY_MS);
    },

    /** After a failed check the amount is checked first. */
    pay: () => (missing === 0 ? pay() : checkAndPay()),

    /** Pays an amount without a press, if the balance covers it. */
    async payAmount(dollars: string) {
      if (hasPaid.current) return;
      latest.current = dollars;
      setAmount(dollars);
      await checkAndPay();
    },
  };
}
