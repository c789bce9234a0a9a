import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;
/** The names of the routes around a route, from the root inwards. */
type RoutePath = string[];
export type RoutePaths = Partial<Record<string, RoutePath[]>>;

let paths: RoutePaths = {};

/** Sets the paths to the routes that the root stack does not know. Some routes have several. */
export function setRoutePaths(known: RoutePaths) {
  paths = known;
}

type Holds = (state: AnyState, name: string) => boolean;

const knows: Holds = ({ routeNames }, name) => routeNames?.includes(name) ?? false;
const hasOpen: Holds = ({ routes }, name) => routes.some((route) => route.name === name);

/** Whether one of the navigators on the screen holds the route. */
function isWithinReach(holds: Holds, state: AnyState | undefined, name: string): boolean {
  if (!state) return false;
  const current = state.routes[state.index ?? state.routes.length - 1];
  return holds(state, name) || isWithinReach(holds, current?.state, name);
}

/**
 * The path to a route that no navigator on the screen knows, through the sign-in screens or the
 * signed-in shell, whichever is open. With `isBack`, also the path to a known route that is not
 * open.
 */
export function pathTo(state: AnyState | undefined, name: string, isBack = false): RoutePath {
  if (!state || isWithinReach(isBack ? hasOpen : knows, state, name)) return [];
  const isOpen = ([outer]: RoutePath) => state.routes.some((route) => route.name === outer);
  return paths[name]?.find(isOpen) ?? [];
}
