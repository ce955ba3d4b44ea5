import type { Clock } from '../clock';
import type { Network } from '../marketplace';
import type { ViewManager } from '../viewManager';
import type { Tray } from './tray';

/** What the stand-ins for native modules work with. */
export interface Device {
  clock: Clock;
  views: ViewManager;
  network: Network;
  /** The link that opened the app. */
  link: string | null;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** The phone's files in base64, by address. */
  files: Map<string, string>;
  tray: Tray;
  /** What is told to an app that the press of a notification has started. */
  pressed: object | null;
  /** The push messaging service may change the token at any time. */
  push: { token: string };
  /** Whether the phone can encrypt. */
  keystore: { works: boolean };
  /** How payments end at the gateway. */
  payments: { end: PaymentEnd };
  /** Whether the retailer grants permissions. */
  isAllowing: boolean;
  /** Keeps what the app has asked of the phone, for `phone.asked`. */
  note: (what: string, given?: unknown) => void;
  /** Sends the app an event, as React Native's own modules do. */
  emit: (event: string, ...news: unknown[]) => void;
  /** Another app's page comes in front of the app, or leaves it. */
  setInFront: (isInFront: boolean) => void;
  /** Calls a callback of the app. An error there is reported as the phone reports it. */
  enter: (work: () => void) => void;
  /** An error of the app's own engine, which its `instanceof` knows. */
  failure: (code: string, message: string) => Error;
}

/**
 * "cancelled" is also what a retailer causes who comes back to the app through its icon, while they pay in another app.
 * "failed" names the payment. Without a result, the gateway's page has crashed.
 */
export type PaymentEnd = 'paid' | 'cancelled' | 'failed' | 'no result';

export type Members = Record<string, unknown>;
/** The members of native modules, by package and module. */
export type Packages = Record<string, Record<string, Members>>;

export const constants = (values: object): Members => ({ getConstants: () => values });
export const doingNothing = (...names: string[]): Members =>
  Object.fromEntries(names.map((name) => [name, () => {}]));
/** A module that sends events: the phone sends them to every listener. */
export const withEvents = doingNothing('addListener', 'removeListeners');
