import { useNavigation } from '@react-navigation/native';
import { randomUUID } from 'expo-crypto';
import { useRef } from 'react';
import { Billing } from '@/core/billing';
import { handleError, showProblem } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import type { DepositGateway, DepositRequest, PaymentMethod } from '@/core/records/billing';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { DepositAim } from '../depositAim';
import { guardDoubleCharge } from '../guardDoubleCharge';
import { answerOnStream } from '../payment/answerOnStream';
import { cancelDeposit } from '../payment/cancelDeposit';
import { Disposables } from '../payment/Disposables';
import { spendIfCovered } from '../spendDeposit';
import { payWithApple } from './payWithApple';
import type { WalletDetails } from './usePaymentMethods';

interface DepositOptions {
  aim: DepositAim;
  /** Dollars, as typed. */
  amount: string;
  method?: PaymentMethod;
  gateway?: DepositGateway;
  details: WalletDetails;
  /** The user has already agreed to pay although another deposit is pending. */
  isForced: boolean;
}

/** Starts a deposit and hands it to the screen of its gateway. */
export function useDeposit(options: DepositOptions) {
  const { aim, amount, method, gateway, details } = options;
  const navigation = useNavigation();
  const isForced = useRef(options.isForced);

  /** A deposit through "mcb" is posted before its screen opens, which needs the answer. */
  const postMcb = async (request: DepositRequest) => {
    const stage = new Disposables();
    const data = await answerOnStream(stage, 'deposit_request', request.request_id, async () => {
      await Billing.postDepositPayment(request, isForced.current);
    }).finally(() => stage.dispose());
    if (!navigation.isFocused()) cancelDeposit('mcb', data.transaction_id);
    else if (data.success) navigate('McbWebViewScreen', { ...aim, data, amount });
    else showProblem('Deposit error');
  };

  const payByCard = async () => {
    if (!gateway) return;
    const data = { amount: Number(amount), deposit_method: gateway, request_id: randomUUID() };
    const deposit = { ...aim, data, amount, type: gateway, force: isForced.current };
    const starts: Record<DepositGateway, () => unknown> = {
      mcb: () => postMcb(data),
      mcb_token: () => navigate('McbHsViewScreen', deposit),
      solid: () => navigate('SolidWebViewScreen', deposit),
      nmi: () => navigate('NmiScreen', deposit),
      embgateway: () => navigate('NmiScreen', deposit),
    };
    await starts[gateway]();
  };

  const start = async () => {
    sendEvent('begin_checkout', { customer_id: customerId() });
    const wallet = { ...aim, amount, force: isForced.current };
    const starts: Record<PaymentMethod, () => unknown> = {
      bank_card: payByCard,
      async apple_pay() {
        const applePayData = await payWithApple(details.apple_pay, Number(amount));
        if (applePayData) navigate('ApplePayScreen', { ...wallet, applePayData });
      },
      google_pay() {
        const isKnown = Object.keys(details.google_pay ?? {}).length > 0;
        if (isKnown) navigate('GooglePayScreen', wallet);
        else showProblem('Google Pay details error. Try again...');
      },
    };
    if (method) await starts[method]();
  };

  /** Resolves when the next screen is open, or when it is clear that none will be. */
  return () =>
    guardDoubleCharge(navigation.isFocused, async (hasAgreed) => {
      isForced.current ||= hasAgreed;
      try {
        if (!(await spendIfCovered(aim, navigation.isFocused))) await start();
      } catch (failure) {
        handleError(failure);
      }
    });
}
