import type { Order } from '@/core/api/types/orders';
import type { OrderCountStats, Profile, Strings } from '@/core/state/types';
import type { Fault } from '../http/faults';
import { Refusal } from '../http/refusals';
import type { Product, ShopKind } from '../samples/products';
import { nextNumber } from './numbers';

/** What the marketplace keeps of one shop. */
export interface Shop {
  kind: ShopKind;
  profile: Profile;
  products: Product[];
  /** Newest first. */
  orders: ShopOrder[];
  wallet: { balance: number; transactions: CoinTransaction[]; redeemed: Record<string, number> };
  /** Laid over the counts that follow from the orders. */
  orderCounts?: OrderCountStats;
  referrals: { id: number; shopName: string; status: string; phoneNumber: unknown }[];
  /** What the shop tells its customers about itself, answer by answer. */
  story?: Record<string, unknown>;
  likedStories: Set<number>;
  /** Recommendations that the retailer has accepted or put off, by the library's id of the product. */
  answeredRecommendations: Set<number>;
  /** Per cent off, by category. */
  categoryDiscounts: Record<string, number>;
  offers: Offer[];
  flashSaleStart?: number;
  stoppedFlashSales: Set<number>;
  /** Names by phone number. */
  addedCustomers: Map<string, string>;
  customerNotes: Map<string, string>;
  /** When the shop last wrote to a customer. */
  messagedCustomers: Map<string, string>;
  /** Laid over the usual record that says how fresh the catalogue is. */
  catalogueSync?: Record<string, unknown>;
  isVerificationCallDue?: boolean;
  isTrainingAsked?: boolean;
  /** The number of the business document that was checked last. */
  businessNumber?: string;
  /** The document of the owner that a check has found. */
  document?: { name: string; photo: string; differs: boolean };
  /** The document belongs to the owner whom the form names. */
  isOwnerChecked?: boolean;
  /** The last verification page that was opened, and how it ended. */
  aadhaar?: { requestId: string; outcome?: AadhaarOutcome };
}

/** An offer of the shop. It is created under a shorter kind than it is kept under. */
export interface Offer {
  id: number;
  offerType: string;
  name: string;
  activeStatus: boolean;
  offerShareImageUrl: string;
  [field: string]: unknown;
}

export type AadhaarOutcome = 'verified' | 'differs' | 'failed';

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

export interface CoinTransaction {
  id: number;
  createdAt: string;
  name: string;
  type: 'Credit' | 'Debit';
  amount: number;
}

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

/** Where brands deliver to. */
export interface RetailerLocation {
  id: number;
  isDefault: boolean;
  [field: string]: unknown;
}

/** Everything of one retailer. No world sees anything of another. */
export interface World {
  id: string;
  /** What the sample is, in a few words. */
  about: string;
  phoneNumber: string;
  code: string;
  retailerId: number;
  shops: Shop[];
  sessions: Session[];
  /** A one-time code has been sent and not been used. */
  codeSent: boolean;
  /** The next refresh ends the session. */
  endSessions?: boolean;
  appVersion: { latestVersion?: number; updateType?: 'MANDATORY' | 'NONMANDATORY' };
  /** Texts that the server lays over those of the app. */
  strings: Strings;
  /** Laid over the remote settings of everybody; null takes a setting away. */
  remoteConfig: Record<string, unknown>;
  likedPosts: Set<number>;
  viewedPosts: Set<number>;
  /** What the retailer buys from a brand: quantities by product. */
  cart: {
    id: number;
    quantities: Map<number, number>;
    hasOffer: boolean;
    paymentPreference: 'NOT DEFINED' | 'CASH' | 'DIGITAL';
    firstPayment?: number;
    locationId?: number;
  };
  locations: RetailerLocation[];
  /** Orders at the payment gateway, in paise; a paid one has the id of its payment. */
  payments: Map<string, { amount: number; paymentId?: string }>;
  requests: LoggedRequest[];
  events: LoggedEvent[];
  faults: Fault[];
  uploads: Map<string, { type: string; data: Uint8Array<ArrayBuffer> }>;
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
