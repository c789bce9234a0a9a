import { CommonActions, useNavigation } from '@react-navigation/native';
import type { RouteName, Routes } from '@/core/navigation';

/** Opens another screen of the wizard, unless the customer has left this one meanwhile. */
export function useOpen() {
  const navigation = useNavigation();
  return <Name extends RouteName>(name: Name, params?: Routes[Name]) => {
    if (navigation.isFocused()) navigation.dispatch(CommonActions.navigate(name, params));
  };
}
