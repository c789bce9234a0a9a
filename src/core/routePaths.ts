import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from './navigation';

type AnyState = NavigationState | PartialState<NavigationState>;
/** The names of the routes around a route, from the root inwards. */
type RoutePath = RouteName[];
export type RoutePaths = Partial<Record<RouteName, RoutePath[]>>;

let paths: RoutePaths = {};

/** Tells where the routes lie that the root stack does not know; some lie in several places. */
export function setRoutePaths(known: RoutePaths) {
  paths = known;
}

/** Whether one of the navigators on the screen knows the route. */
function isWithinReach(state: AnyState | undefined, name: RouteName): boolean {
  if (!state) return false;
  const current = state.routes[state.index ?? state.routes.length - 1];
  return Boolean(state.routeNames?.includes(name)) || isWithinReach(current?.state, name);
}

/**
 * The way to a route that no navigator on the screen knows, through what is open now: the sign-in
 * screens or the signed-in shell.
 */
export function pathTo(state: AnyState | undefined, name: RouteName): RoutePath {
  if (!state || isWithinReach(state, name)) return [];
  const isOpen = ([outer]: RoutePath) => state.routes.some((route) => route.name === outer);
  return paths[name]?.find(isOpen) ?? [];
}
