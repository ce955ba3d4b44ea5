import type { Clock } from '../clock';
import type { Line } from '../marketplace';
import type { ViewManager } from '../viewManager';

/** What a phone's stand-ins for native modules work with. */
export interface Insides {
  clock: Clock;
  views: ViewManager;
  line: Line;
  /** The app's settings, as the build leaves them on the phone. */
  manifest: string;
  /** The link that opened the app. */
  link: string | null;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** The content of its files in base64, by their addresses. */
  files: Map<string, string>;
  /** Whether its owner allows what the app asks for: the camera, the contacts, notifications. */
  isAllowing: boolean;
  /** Notes what the app has asked of the phone, for the test to read. */
  note: (what: string, ...given: unknown[]) => void;
  /** Tells the app of an event, as React Native's own modules do. */
  tell: (event: string, ...news: unknown[]) => void;
  /** Calls into the app. What it throws there ends up with the app's own handler. */
  enter: (work: () => void) => void;
  /** A failure as the app hears of it. */
  failure: (code: string, message: string) => Error;
  /** The app's own kinds of values, which its code can tell from ours. */
  bytes: (content: Uint8Array) => Uint8Array;
}

export type Members = Record<string, unknown>;
/** A package's native modules by their names. */
export type Modules = Record<string, Members>;
/** By package. */
export type Packages = Record<string, Modules>;

export const listened = { addListener() {}, removeListeners() {} };
export const constants = (values: object) => ({ getConstants: () => values });
