import type { RoutePaths } from '@/core/routePaths';
import { tabRoutes } from '../tabs/tabRoutes';
import { visitorRoutes } from './AuthRouting';

const stacks: [path: string[], routes: object][] = [
  [['App'], tabRoutes],
  ...Object.entries(tabRoutes).map(([tab, routes]): [string[], object] => [['App', tab], routes]),
  [['Auth'], visitorRoutes],
];

/** The routes around each tab, and around each route in a tab or in the sign-in stack. */
export const routePaths: RoutePaths = {};
for (const [path, routes] of stacks) {
  for (const name of Object.keys(routes)) (routePaths[name] ??= []).push(path);
}
