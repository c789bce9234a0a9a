import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import type { RouteName, Routes } from '@/core/navigation';
import { type LateComponent, loadLater } from '../loadLater';
import { ScreenLoading } from '../ScreenLoading';

interface RouteSource {
  /** Loads the screen's module the first time the route is opened. */
  load: () => Promise<{ default: ComponentType }>;
  /** A function, so that texts and platform facts are read when the stack draws. */
  options?: () => NativeStackNavigationOptions;
}

export interface RouteDefinition {
  component: ComponentType & Partial<Pick<LateComponent, 'load'>>;
  options?: () => NativeStackNavigationOptions;
}

export type RouteTable = Partial<Record<RouteName, RouteDefinition>>;

/** Turns a feature's screens into routes whose code is loaded when they are first opened. */
export function defineRoutes<Name extends RouteName>(
  sources: Record<Name, RouteSource>,
): Record<Name, RouteDefinition> {
  const define = ({ load, options }: RouteSource): RouteDefinition => ({
    component: loadLater(load, ScreenLoading),
    options,
  });
  return Object.fromEntries(
    Object.entries<RouteSource>(sources).map(([name, source]) => [name, define(source)]),
  ) as Record<Name, RouteDefinition>;
}

type StackScreen = ComponentType<{
  name: string;
  component: ComponentType;
  options?: NativeStackNavigationOptions;
}>;

/** The `Stack.Screen` elements of a route table, under options that all of them share. */
export function stackScreens(
  Screen: unknown,
  table: RouteTable,
  shared: NativeStackNavigationOptions = {},
): ReactNode[] {
  const Route = Screen as StackScreen;
  return Object.entries<RouteDefinition>(table as Record<string, RouteDefinition>).map(
    ([name, route]) => (
      <Route
        key={name}
        name={name}
        component={route.component}
        options={{ ...shared, ...route.options?.() }}
      />
    ),
  );
}

/** The params that the current screen was opened with. */
export function useParams<Name extends RouteName>(): Routes[Name] {
  return useRoute().params as Routes[Name];
}
