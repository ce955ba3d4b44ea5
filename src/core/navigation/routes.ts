import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

export type { Id } from '@/core/api/services';

export interface Period {
  startDate?: number;
  endDate?: number;
}

/**
 * All routes with their parameters. Each feature adds its own in its `routes.ts`. Screens open one another
 * only by these names.
 */
export interface Routes {
  /** Any unknown link opens this route. */
  NotFound: undefined;
}

export type RouteName = keyof Routes;

/** The routes in the form that the navigator's types need. */
export type RouteParams = { [Name in RouteName]: Routes[Name] };

type KeyOfAny<Params> = Params extends object ? keyof Params : never;
type ValueOfAny<Params, Key> = Params extends object ? Params[Key & keyof Params] : never;

/** The parameters of a route, or of all routes that share a screen. All are optional. */
export type ParamsOf<Name extends RouteName> = {
  [Key in KeyOfAny<Routes[Name]>]?: ValueOfAny<Routes[Name], Key>;
};

interface Link<Params> {
  path: string;
  /** A parameter without a parser stays a text. `Boolean` as a parser turns any text into true. */
  parse?: { [Key in keyof Params]?: (text: string) => Params[Key] };
  stringify?: { [Key in keyof Params]?: (value: Params[Key]) => string };
  /** For an open route whose link works only signed in or only signed out. */
  only?: 'signed in' | 'signed out';
}

export interface RouteEntry<Name extends RouteName> {
  screen: ComponentType;
  link?: string | Link<ParamsOf<Name>>;
  /** For an old form of a link: the path under which the same page opens today. */
  todaysPath?: (params: ParamsOf<Name>) => string;
  /** The parameters of a route that is opened without any. */
  initialParams?: Routes[Name];
  /** Whether the route also opens signed out. */
  isOpen?: boolean;
  animation?: 'none';
  /** Whether the page is about a period. Without one it takes the time of its opening. */
  hasPeriod?: boolean;
  /**
   * The parameter that identifies a page, such as the order's id. With another value the route opens on top
   * of the open page.
   */
  idParam?: KeyOfAny<Routes[Name]>;
}

export type AllRoutes = { [Name in RouteName]: RouteEntry<Name> };

/** The routes of a feature. */
export type RouteTable = Partial<AllRoutes>;

const NO_PARAMS = {};

/**
 * The parameters of the current screen: `useRouteParams<'OrderDetails'>()`. A link can set any of them to any
 * text, so a screen has to check them.
 */
export function useRouteParams<Name extends RouteName>(): ParamsOf<Name> {
  return useRoute().params ?? NO_PARAMS;
}

/** The name of the current route, for screens that several routes share. */
export const useRouteName = (): RouteName => useRoute<RouteProp<RouteParams>>().name;

/** The stack navigator of the current screen. */
export const useNavigator = () => useNavigation<StackNavigator>();

export interface StackNavigator extends NavigationProp<RouteParams> {
  push<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  popToTop(): void;
}
