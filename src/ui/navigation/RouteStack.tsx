import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName } from '@/core/navigation';
import { FailureGuard } from '../FailureGuard';
import { HeaderFailed } from './HeaderFailed';
import { headerOptions } from './headerOptions';
import { Page } from './Page';
import { type RouteTable, stackScreens } from './routes';
import { stackOptions } from './stackOptions';

const Stack = createNativeStackNavigator();

interface RouteStackProps {
  routes: RouteTable;
  /** The first route of the table unless another is named. */
  initialRouteName?: RouteName;
}

/** A stack of routes in the look that all stacks of the app share. */
export function RouteStack({ routes, initialRouteName }: RouteStackProps) {
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={stackOptions}
      layout={({ state, children }) => (
        <FailureGuard of={state.routes[state.index]?.key} Failed={HeaderFailed}>
          {children}
        </FailureGuard>
      )}
      screenLayout={({ options, children }) => (
        <Page isCard={options.presentation === 'modal'}>{children}</Page>
      )}
    >
      {stackScreens(Stack.Screen, routes, headerOptions)}
    </Stack.Navigator>
  );
}
