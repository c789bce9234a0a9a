import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { RouteName, Routes } from '@/core/navigation';
import { closeUnasked } from '@/ui/navigation/useLeave';
import { useThemeStyles } from '@/ui/theme';
import type { Payment, PaymentOptions } from './Payment';

/** Puts another screen in the place of this one, also when something has been opened over it. */
export function useReplace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return <Name extends RouteName>(name: Name, params: Routes[Name]) => {
    const stack = navigation.getState();
    if (!stack?.routes.some(({ key }) => key === source)) return;
    const replace = StackActions.replace(name, params);
    closeUnasked(() => navigation.dispatch({ ...replace, source, target: stack.key }));
  };
}

/** Creates the payment of a screen, starts it, and ends it when the screen closes. */
export function usePayment<Kind extends Payment>(
  deposit: Omit<PaymentOptions, 'dark' | 'showEnd'>,
  create: (options: PaymentOptions) => Kind,
) {
  const { dark } = useThemeStyles();
  const replace = useReplace();
  const [payment] = useState(() =>
    create({ ...deposit, dark, showEnd: (end) => replace('DepositStatusScreen', end) }),
  );
  useEffect(() => {
    payment.start();
    return () => payment.end();
  }, [payment]);
  return payment;
}
