import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { Linking } from 'react-native';
import { Config } from '@/core/config';
import type { AllRoutes, RouteName, RouteParams } from './routes';

/** The links that are the app's: the shop host and the partner host, each over http, https and a scheme. */
function prefixes(): string[] {
  const hosts = [Config.HOST_NAME, Config.PARTNER_HOST].filter(Boolean);
  return [
    ...hosts.flatMap((host) => [`http://${host}/`, `https://${host}/`]),
    ...[Config.INTENT_SCHEME, Config.PARTNER_SCHEME].flatMap((scheme) => [
      `app://${scheme}/`,
      `${scheme}://`,
    ]),
  ];
}

/** Where the retailer stands, as far as links care. */
export type LinkState = 'signed out' | 'no shop chosen' | 'in a shop';

let earlyLink: string | null = null;

/**
 * While the splash or the error block stands, no navigator hears of a link: the last one is kept for it, as if it
 * had opened the app. Answers how to stop.
 */
export function keepEarlyLinks(): () => void {
  const listening = Linking.addEventListener('url', ({ url }) => {
    earlyLink = url;
  });
  return () => listening.remove();
}

/** The navigator's own way of asking gives up after 150 ms, which a slow phone may need. */
async function firstLink(): Promise<string | null> {
  const link = earlyLink;
  earlyLink = null;
  return link ?? Linking.getInitialURL();
}

type LinkedPages = ReturnType<typeof getStateFromPath>;

let waitingLink: LinkedPages;

/** What the link opens that came before a shop was chosen, once. */
export function takeWaitingLink(): LinkedPages {
  const pages = waitingLink;
  waitingLink = undefined;
  return pages;
}

/** The links that are answered in that state, by route. */
function pathsOf(routes: AllRoutes, state: 'signed in' | 'signed out'): PathConfigMap<RouteParams> {
  const paths = Object.entries(routes).flatMap(([name, { link, isOpen }]) => {
    if (!link || (state === 'signed out' && !isOpen)) return [];
    if (typeof link === 'string') return [[name, link]];
    const { only = state, ...path } = link;
    return only === state ? [[name, path]] : [];
  });
  return Object.fromEntries(paths);
}

/** The page in front. Of the home tabs it is the open one, so that its address opens it again. */
function pageInFront(state: Parameters<typeof getPathFromState>[0]): typeof state {
  const route = state.routes[state.index ?? state.routes.length - 1];
  const tab = route?.state?.routes[route.state.index ?? 0];
  return tab ? { routes: [{ name: tab.name, params: tab.params }] } : state;
}

/**
 * A flag in an address counts as set whatever it says. So one that isn't stays out, as do an empty value and a
 * whole record, which no address can hold.
 */
function withoutUnset(address: string): string {
  const [path = '', query = ''] = address.split('?');
  const set = query.split('&').filter((pair) => pair && !/=(false|%5Bobject%20Object%5D)?$/.test(pair));
  return set.length > 0 ? `${path}?${set.join('&')}` : path;
}

/** Which links the app answers, and which screen each of them opens. */
export function DEEP_LINKS(routes: AllRoutes, state: LinkState): LinkingOptions<RouteParams> {
  const needsNoShop = (route: string) => route === 'StoreList' || route in pathsOf(routes, 'signed out');
  return {
    prefixes: prefixes(),
    config: { screens: pathsOf(routes, state === 'signed out' ? 'signed out' : 'signed in') },
    getInitialURL: firstLink,
    getPathFromState: (shown, options) => withoutUnset(getPathFromState(pageInFront(shown), options)),
    getStateFromPath: (path, options) => {
      // The start without a link. Comparing it with every link would take the first screen a while.
      if (path === '/') return undefined;
      const opened = getStateFromPath<RouteParams>(path, options as never);
      const route = opened?.routes.at(-1)?.name;
      if (state !== 'no shop chosen' || !route || needsNoShop(route)) return opened;
      waitingLink = opened;
      return { routes: [{ name: 'StoreList' }] };
    },
    // A page that is open already comes back to the front, with what the link says, and doesn't open twice. The pages
    // above it close, unless it stands among others of its kind: those may hold changes that are not sent yet.
    getActionFromState: (opened, options) => {
      const action = getActionFromState(opened, options);
      if (action?.type !== 'NAVIGATE') return action;
      const pop = !routes[action.payload.name as RouteName]?.idParam;
      return { ...action, payload: { ...action.payload, pop } };
    },
  };
}
