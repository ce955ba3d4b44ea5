import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

export type { Id } from '@/core/api/services';

export interface Period {
  startDate?: number;
  endDate?: number;
}

/**
 * Every screen's name with the parameters it reads. Each feature adds its own, in its `routes.ts`. Screens open
 * one another by these names only.
 */
export interface Routes {
  /** The way out of every unknown address. */
  NotFound: undefined;
}

export type RouteName = keyof Routes;

/** The same in the form that the navigators take. */
export type RouteParams = { [Name in RouteName]: Routes[Name] };

type KeyOfAny<Params> = Params extends object ? keyof Params : never;
type ValueOfAny<Params, Key> = Params extends object ? Params[Key & keyof Params] : never;

/** The parameters of a route, or of all the routes that share a screen. Any of them may be missing. */
export type ParamsOf<Name extends RouteName> = {
  [Key in KeyOfAny<Routes[Name]>]?: ValueOfAny<Routes[Name], Key>;
};

interface Link<Params> {
  path: string;
  /** A parameter without a parser stays a text. As a parser, `Boolean` takes any text for yes. */
  parse?: { [Key in keyof Params]?: (text: string) => Params[Key] };
  stringify?: { [Key in keyof Params]?: (value: Params[Key]) => string };
  /** For an open route whose link is not answered in both states. */
  only?: 'signed in' | 'signed out';
}

export interface RouteEntry<Name extends RouteName> {
  screen: ComponentType;
  link?: string | Link<ParamsOf<Name>>;
  /** What the screen gets where its opener says nothing. */
  initialParams?: Routes[Name];
  /** It opens also when nobody is signed in, and outlasts a sign-out. */
  isOpen?: boolean;
  animation?: 'none';
  /** Opened without a period, the page is about the moment of its opening. */
  hasPeriod?: boolean;
  /** Names the parameter that tells pages of the route apart: another value opens on top of the page that is open. */
  idParam?: KeyOfAny<Routes[Name]>;
}

/** An entry for every route. */
export type AllRoutes = { [Name in RouteName]: RouteEntry<Name> };

/** The routes that a feature gives to the navigator. */
export type RouteTable = Partial<AllRoutes>;

const NO_PARAMS = {};

/**
 * The parameters of the screen that asks: `useRouteParams<'OrderDetails'>()`. A link may set any of them to any
 * text, so a screen checks what it uses.
 */
export function useRouteParams<Name extends RouteName>(): ParamsOf<Name> {
  return useRoute().params ?? NO_PARAMS;
}

/** Tells apart the routes that share a screen. */
export const useRouteName = (): RouteName => useRoute<RouteProp<RouteParams>>().name;

/** The stack navigator of the screen that asks. */
export const useNavigator = () => useNavigation<StackNavigator>();

export interface StackNavigator extends NavigationProp<RouteParams> {
  push<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  popToTop(): void;
}
