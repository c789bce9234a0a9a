import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  type PartialRoute,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { pathTo } from './routePaths';

/** Every route with its params. Each feature adds its own where it defines its screens. */
export interface Routes {
  /** The sign-in stack, which opens on Welcome unless told otherwise. */
  Auth: { screen: 'Login' } | undefined;
  Welcome: undefined;
  /** The signed-in shell. */
  App: undefined;
}

export type RouteName = keyof Routes & string;

type Params<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/** The root navigation container; empty until the container is ready. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export const topScreenKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/** Returns a function that checks later whether the user is still on this screen. */
export function sameScreenLater() {
  const screen = topScreenKey();
  return () => topScreenKey() === screen;
}

/** Runs this once the navigation container is ready. */
export function whenReady(begin: () => void) {
  if (!navigationRef.isReady()) return navigationRef.addListener('ready', begin);
  begin();
  return undefined;
}

/** Opens a route from any code. Does nothing before the container is ready. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(actionFor(name, params));
}

/** Opens a route of the root stack on top, even when the same route is open already. */
export function openOver<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root) navigationRef.dispatch({ ...StackActions.push(name, params), target: root.key });
}

/**
 * Like `navigate`, but goes back to the route when it is open further down, and keeps its state.
 */
export function returnTo<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  const asItWas = { pop: true, merge: true };
  if (navigationRef.isReady()) navigationRef.dispatch(actionFor(name, params, asItWas));
}

/**
 * Like `navigate`, but when the wanted screen lies right below `from`, goes back to it: two screens
 * that lead to each other do not pile up. Any other screen stays, with what was typed there.
 */
export function turnTo<Name extends RouteName>(
  name: Name,
  params: Routes[Name],
  isIt: (open: NonNullable<Routes[Name]>) => boolean,
  from: RouteName,
) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const isFrom = root?.routes[root.index]?.name === from;
  const below = root?.routes[root.index - 1];
  const isBelow = below?.name === name && isIt(below.params as NonNullable<Routes[Name]>);
  if (isFrom && isBelow) navigationRef.dispatch({ ...StackActions.pop(), target: root?.key });
  else if (root) navigationRef.dispatch(actionFor(name, params));
}

/** A route of a stack that is not on the screen is opened through the routes around it. */
function actionFor(name: RouteName, params?: object, options?: { pop: boolean; merge: boolean }) {
  const [outer, ...inner] = pathTo(navigationRef.getRootState(), name, options !== undefined);
  if (!outer) return CommonActions.navigate(name, params, options);
  const target: object = { screen: name, params, initial: false, pop: true, ...options };
  const way = inner.reduceRight((deeper, screen) => ({ screen, params: deeper }), target);
  return CommonActions.navigate(outer, way, { pop: true });
}

/** Opens a route as the only one of its stack, so that nothing leads back from it. */
export function restartWith<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}

/**
 * Replaces the root's whole history with one route. The navigator inside it opens on its own first
 * screen; `_screen` has no effect and only names it for the reader of the call.
 */
export function resetRoute(name: RouteName, _screen?: RouteName) {
  resetRoot({ name });
}

type RootRoute = PartialRoute<Route<string>>;

const rootRoutes = () =>
  ((navigationRef.isReady() && navigationRef.getRootState()?.routes) || []) as RootRoute[];

type Gate = 'UpdateApp' | 'WorksApp';

const isGate = ({ name }: RootRoute) => name === 'UpdateApp' || name === 'WorksApp';
const shownGate = () => rootRoutes().find(isGate);

/** Whether the app is closed by a screen that the user cannot leave. */
export const isAppClosed = () => shownGate() !== undefined;

/** Closes the app with this screen, which lies above all others. Without `gate`, opens it again. */
export function closeBy(gate?: Gate) {
  if (shownGate()?.name === gate) return;
  const pages = rootRoutes().filter((route) => !isGate(route));
  showRoot(...pages, ...(gate ? [{ name: gate }] : []));
}

/** Whether the sign-in screens are on top. */
export const isSigningIn = () => rootRoutes().at(-1)?.name === 'Auth';

/** Removes the sign-in screens from the open ones. Returns false if there are no others. */
export function returnToPages() {
  const pages = rootRoutes().filter(({ name }) => name !== 'Auth');
  if (pages.length > 0) resetRoot(...pages);
  return pages.length > 0;
}

/** Removes all routes of the root but this one, which stays as it is. */
export function keepOnly(name: RouteName) {
  const route = rootRoutes().findLast((each) => each.name === name);
  resetRoot(route ?? { name });
}

/** Replaces the root's whole history, but for a gate; the last route is on top. */
export function resetRoot(...routes: RootRoute[]) {
  showRoot(...routes.filter((route) => !isGate(route)), ...rootRoutes().filter(isGate));
}

function showRoot(...routes: RootRoute[]) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: routes.length - 1, routes });
}
