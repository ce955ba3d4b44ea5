import type { Profile } from '@/core/api/types/account';
import type { Order } from '@/core/api/types/orders';
import type { Fault } from '../http/faults';
import { Refusal } from '../http/refusals';
import type { Product, ShopKind } from '../services/catalogue/products';
import { nextNumber } from './numbers';

/** What several services know of one shop. What only one needs, it keeps itself: see `kept`. */
export interface Shop {
  kind: ShopKind;
  /** A sample that has been selling for a while: the services give it a past. A new shop has none. */
  isEstablished: boolean;
  profile: Profile;
  products: Product[];
  /** Newest first. */
  orders: ShopOrder[];
}

/** An order with what only the lists show. */
export interface ShopOrder extends Order {
  /** A second marker in the lists, such as `DELAYED`. */
  tag?: string;
  /** Another shop was quicker to take this bonus order. */
  isGone?: boolean;
  /** What the customer has paid online so far. */
  paidOnline?: number;
}

/** Where an order stands in every list: the greater, the further up. */
export const placeOf = ({ createdAt, orderId }: ShopOrder) => `${createdAt}~${orderId}`;

/** One signed-in phone. */
export interface Session {
  token: string;
  accessToken: string;
  refreshToken: string;
  /**
   * The pair before this one. Requests that were already under way still carry its access token, and a phone
   * that never heard the new pair (it was killed, or lost the connection) may ask once more with the old one.
   */
  replaced?: { accessToken: string; until: number; refreshToken?: string };
}

export interface LoggedRequest {
  id: number;
  at: string;
  method: string;
  /** With its query. */
  path: string;
  headers: Record<string, string>;
  body?: unknown;
  /** Absent while the request has no answer, and for good when it never got one. */
  status?: number;
}

/** What an outside service received, or what the marketplace sent out. */
export interface LoggedEvent {
  id: number;
  at: string;
  /** `engagement`, `marketing` …, `sms` or `push`. */
  service: string;
  body: unknown;
}

/** What several services know of one retailer. No world sees anything of another. */
export interface World {
  id: string;
  /** What the sample is, in a few words. */
  about: string;
  phoneNumber: string;
  code: string;
  retailerId: number;
  shops: Shop[];
  sessions: Session[];
  /** Laid over the remote settings of everybody; null takes a setting away. */
  remoteConfig: Record<string, unknown>;
  requests: LoggedRequest[];
  events: LoggedEvent[];
  faults: Fault[];
}

const MAX_LOGGED = 1000;

/** Adds to a log and lets go of what is too old to matter. */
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

/** Tells every event as it happens, until the returned function is called. */
export function onEvent(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

type Row = Record<string, unknown>;

export function isRecord(value: unknown): value is Row {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Reads a JSON text. One that is nested too deeply to be written again, as every log is, is no use. */
export function parseJson(text: string): unknown {
  const value = JSON.parse(text);
  JSON.stringify(value);
  return value;
}

/** The list of records that somebody has sent under that name. */
export function recordsIn<T>(value: unknown, name: string): T[] {
  if (!Array.isArray(value) || !value.every(isRecord))
    throw new Refusal(400, `${name} has to be a list of records`);
  return value as T[];
}

/** Lays a record over another one, record by record; a list or a plain value takes the old one's place. */
export function layOver<T>(below: T, above: unknown): T {
  if (!isRecord(below) || !isRecord(above)) return (above === undefined ? below : above) as T;
  const result: Row = { ...below };
  for (const [key, value] of Object.entries(above)) {
    if (key !== '__proto__') result[key] = layOver(result[key], value);
  }
  return result as T;
}
