/** @jest-environment jsdom */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { navigate, navigationRef, type RouteName, turnTo } from './navigation';
import { setRoutePaths } from './routePaths';

/** The real routers under a navigator that draws only the current screen. */
function navigatorOf(router: typeof StackRouter | typeof TabRouter) {
  function Navigator(props: { children: ReactNode }) {
    const { state, descriptors, NavigationContent } = useNavigationBuilder<
      ReturnType<ReturnType<typeof StackRouter>['getInitialState']>,
      object,
      Record<string, () => void>,
      object,
      object
    >(router as typeof StackRouter, props);
    const current = state.routes[state.index]?.key ?? '';
    return <NavigationContent>{descriptors[current]?.render()}</NavigationContent>;
  }
  return (screens: Record<string, ComponentType>) => {
    const { Navigator: Screens, Screen } = createNavigatorFactory(Navigator)();
    return function Stack() {
      return (
        <Screens>
          {Object.entries(screens).map(([name, screen]) => (
            <Screen key={name} name={name} component={screen} />
          ))}
        </Screens>
      );
    };
  };
}

const Nothing = () => null;
const stackOf = navigatorOf(StackRouter);
const Account = stackOf({ AccountScreen: Nothing, ContactsScreen: Nothing });
const Tabs = navigatorOf(TabRouter)({ Orders: Nothing, Account });
const Root = stackOf({ App: Tabs, OrderScreen: Nothing, Auth: Nothing });

/** The names of the open screens, those of the deepest stack last. */
function open() {
  const names: string[][] = [];
  for (let state = navigationRef.getState(); state;) {
    names.push(state.routes.map(({ name }) => name));
    state = state.routes[state.index]?.state as typeof state;
  }
  return names;
}

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
});

it('opens a screen of a tab that nobody has been to, and goes back to the shell for it', () => {
  setRoutePaths({ Account: [['App']], ContactsScreen: [['Auth'], ['App', 'Account']] });
  act(() => navigate('OrderScreen', { id: 1 }));
  expect(open()).toEqual([['App', 'OrderScreen']]);

  const contacts = [['App'], ['Orders', 'Account'], ['AccountScreen', 'ContactsScreen']];
  act(() => navigate('ContactsScreen'));
  expect(open()).toEqual(contacts);

  // Coming from elsewhere again opens it once.
  act(() => navigate('OrderScreen', { id: 1 }));
  act(() => navigate('ContactsScreen', { sectionTitle: 'Contacts' }));
  expect(open()).toEqual(contacts);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ sectionTitle: 'Contacts' });
});

it('leads from one screen to another and back without end', () => {
  const orderOf = (id: number, from: RouteName = 'Auth') =>
    turnTo('OrderScreen', { id }, (known) => known.id === id, from);
  act(() => navigate('OrderScreen', { id: 1 }));
  act(() => navigate('Auth'));
  act(() => orderOf(1));
  expect(open()).toEqual([['App', 'OrderScreen']]);
  act(() => navigate('Auth'));
  act(() => orderOf(2));
  expect(open()).toEqual([['App', 'OrderScreen', 'Auth', 'OrderScreen']]);

  // The user may have typed or paid something on the screen on top.
  act(() => navigate('Auth'));
  act(() => orderOf(2, 'Welcome'));
  expect(open()[0]).toHaveLength(6);
});
