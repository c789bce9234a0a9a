import type { RouteName } from '@/core/navigation';
import type { RoutePaths } from '@/core/routePaths';
import { tabRoutes } from '../tabs/tabRoutes';
import { visitorRoutes } from './AuthRouting';

const stacks: [path: RouteName[], routes: object][] = [
  [['App'], tabRoutes],
  ...Object.entries(tabRoutes).map(([tab, routes]): (typeof stacks)[number] => [
    ['App', tab as RouteName],
    routes,
  ]),
  [['Auth'], visitorRoutes],
];

/** The routes around every route that lies among the sign-in screens or in a tab. */
export const routePaths: RoutePaths = {};
for (const [path, routes] of stacks) {
  for (const name of Object.keys(routes) as RouteName[]) (routePaths[name] ??= []).push(path);
}
