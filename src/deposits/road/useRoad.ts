import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { RouteName, Routes } from '@/core/navigation';
import type { DepositRoad, RoadOptions } from './DepositRoad';

/** Puts another screen in the place of this one, also when something has been opened over it. */
export function useReplace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return <Name extends RouteName>(name: Name, params: Routes[Name]) => {
    const stack = navigation.getState();
    if (!stack?.routes.some(({ key }) => key === source)) return;
    const replace = StackActions.replace(name, params);
    navigation.dispatch({ ...replace, source, target: stack.key });
  };
}

/** The road that a screen's deposit takes; it ends with the screen. */
export function useRoad<Road extends DepositRoad>(
  create: (showEnd: RoadOptions['showEnd']) => Road,
) {
  const replace = useReplace();
  const [road] = useState(() => create((end) => replace('DepositStatusScreen', end)));
  useEffect(() => {
    road.start();
    return () => road.end();
  }, [road]);
  return road;
}
