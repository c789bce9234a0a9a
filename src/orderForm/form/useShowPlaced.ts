import { StackActions, useNavigation } from '@react-navigation/native';
import type { Routes } from '@/core/navigation';

/** Shows the order that has just been placed, in place of the form that it was described in. */
export function useShowPlaced() {
  const navigation = useNavigation();
  return (id: number, is_private: boolean) => {
    const params: Routes['OrderScreen'] = { id, back: 'orders', is_private };
    // For signed-in users the form is in a nested stack, which is replaced as a whole.
    const form = navigation.getParent() ?? navigation;
    // With its stack as `target`, the form itself is replaced, not what was opened above it since.
    form.dispatch({
      ...StackActions.replace('OrderScreen', params),
      target: form.getState()?.key,
    });
  };
}
