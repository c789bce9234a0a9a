import { CommonActions, useNavigation } from '@react-navigation/native';
import type { RouteName, Routes } from '@/core/navigation';

/** Opens another screen of the wizard, over the one that asks. */
export function useOpen() {
  const navigation = useNavigation();
  return <Name extends RouteName>(name: Name, params?: Routes[Name]) =>
    navigation.dispatch(CommonActions.navigate(name, params));
}
