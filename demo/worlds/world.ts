import type { Profile } from '@/core/api/types/account';
import type { Order } from '@/core/api/types/orders';
import type { Fault } from '../http/faults';
import { Refusal } from '../http/refusals';
import type { Product, ShopKind } from '../services/catalogue/products';
import { nextNumber } from './numbers';

/** The data of a shop that several services share. A service stores data of its own with `kept`. */
export interface Shop {
  kind: ShopKind;
  /** True for samples with a history, which the services create. A new shop has no history. */
  isEstablished: boolean;
  profile: Profile;
  products: Product[];
  /** Newest first. */
  orders: ShopOrder[];
}

/** An order with the fields that only lists show. */
export interface ShopOrder extends Order {
  /** A further label in the lists, such as `DELAYED`. */
  tag?: string;
  /** Another shop has already accepted this bonus order. */
  isGone?: boolean;
  /** The amount that the customer has paid online so far. */
  paidOnline?: number;
}

/** The sort key of an order. Lists show the greatest key first. */
export const placeOf = ({ createdAt, orderId }: ShopOrder) => `${createdAt}~${orderId}`;

/** One signed-in phone. */
export interface Session {
  token: string;
  accessToken: string;
  refreshToken: string;
  /** When the access token ends, if it does. */
  accessEnds?: number;
  /**
   * The previous tokens. Requests that were already sent still use the old access token, and a phone that missed the
   * new tokens may refresh once more with the old refresh token.
   */
  replaced?: { accessToken: string; until: number; refreshToken?: string };
}

export interface LoggedRequest {
  id: number;
  at: string;
  method: string;
  /** Includes the query. */
  path: string;
  headers: Record<string, string>;
  body?: unknown;
  /** Absent until the request is answered. */
  status?: number;
}

/** An event that an outside service has received, or a message that the marketplace has sent. */
export interface LoggedEvent {
  id: number;
  at: string;
  /** `engagement`, `marketing` …, `sms` or `push`. */
  service: string;
  body: unknown;
}

/** The data of one retailer that several services share. Worlds are separate from each other. */
export interface World {
  id: string;
  /** A short description of the sample. */
  about: string;
  phoneNumber: string;
  code: string;
  retailerId: number;
  shops: Shop[];
  sessions: Session[];
  /** Overrides the common remote settings. Null removes a setting. */
  remoteConfig: Record<string, unknown>;
  requests: LoggedRequest[];
  events: LoggedEvent[];
  faults: Fault[];
}

const MAX_LOGGED = 1000;

/** Adds an entry to a log and removes the oldest ones. */
export function log<T>(entries: T[], entry: T): T {
  entries.push(entry);
  if (entries.length > MAX_LOGGED) entries.splice(0, entries.length - MAX_LOGGED);
  return entry;
}

export function logEvent(world: World, service: string, body: unknown): LoggedEvent {
  const event = log(world.events, { id: nextNumber(), at: new Date().toISOString(), service, body });
  for (const listener of listeners) listener(world, event);
  return event;
}

type Listener = (world: World, event: LoggedEvent) => void;
const listeners = new Set<Listener>();

/** Calls the listener for each event, until the returned function is called. */
export function onEvent(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

type Row = Record<string, unknown>;

export function isRecord(value: unknown): value is Row {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Parses JSON. `stringify` throws for a value nested too deeply, which could not be logged. */
export function parseJson(text: string): unknown {
  const value = JSON.parse(text);
  JSON.stringify(value);
  return value;
}

/** Returns the value as a list of records, or refuses anything else. */
export function recordsIn<T>(value: unknown, name: string): T[] {
  if (!Array.isArray(value) || !value.every(isRecord))
    throw new Refusal(400, `${name} has to be a list of records`);
  return value as T[];
}

/** Merges `above` into `below`. Records are merged field by field; lists and plain values are replaced. */
export function layOver<T>(below: T, above: unknown): T {
  if (!isRecord(below) || !isRecord(above)) return (above === undefined ? below : above) as T;
  const result: Row = { ...below };
  for (const [key, value] of Object.entries(above)) {
    if (key !== '__proto__') result[key] = layOver(result[key], value);
  }
  return result as T;
}
