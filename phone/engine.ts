import vm from 'node:vm';
import type { Clock } from './clock';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './native/expoCore';
import type { ViewManager } from './viewManager';

export interface Engine {
  /** The app's own world of JavaScript: nothing of ours is in it but what a phone puts there. */
  globals: Record<string, unknown>;
  run: (script: vm.Script) => void;
  /** Calls into the app. What it throws there ends up with its own handler of errors. */
  enter: (work: () => void) => void;
  /** Calls a module with which the app has registered itself. */
  call: (module: string, method: string, ...given: unknown[]) => void;
  /** Makes an error, or some bytes, of the app's own kind. */
  error: (message: string) => Error;
  bytes: (content: Uint8Array) => Uint8Array;
}

/** In the order of severity that React Native gives them. */
const LOG_LEVELS = ['trace', 'info', 'warning', 'error'];

/** What Node's engine has, or will have, and the phone's lacks. */
const LACKING: Record<string, string> = {
  globalThis: 'Atomics FinalizationRegistry Float16Array Iterator SharedArrayBuffer WebAssembly console',
  Array: 'fromAsync',
  'Array.prototype': 'toSorted',
  'ArrayBuffer.prototype': 'detached maxByteLength resizable resize transfer transferToFixedLength',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter',
  Map: 'groupBy',
  Math: 'f16round sumPrecise',
  Object: 'groupBy',
  'Object.getPrototypeOf(Int8Array.prototype)': 'toReversed toSorted with',
  'Object.getPrototypeOf(Object.getPrototypeOf([].values()))':
    'drop every filter find flatMap forEach map reduce some take toArray',
  RegExp: 'escape',
};

/** A bare engine with what React Native puts into it before the app's bundle is run. */
export function startEngine(clock: Clock, views: ViewManager, fail: (what: string) => void): Engine {
  const context = vm.createContext({});
  const own = (source: string) => vm.runInContext(source, context);
  const globals = own('globalThis') as Record<string, unknown>;
  for (const [where, names] of Object.entries(LACKING)) {
    const holder = own(where) as Record<string, unknown>;
    for (const name of names.split(' ')) delete holder[name];
  }
  const modules = new Map<string, () => Record<string, (...given: unknown[]) => void>>();

  function report(error: unknown) {
    const { stack, message } = (error ?? {}) as Partial<Error>;
    fail(stack ?? message ?? String(error));
  }
  function enter(work: () => void) {
    try {
      work();
    } catch (error) {
      report(error);
    }
  }
  type Work = (...given: unknown[]) => void;
  const timer =
    (repeats: boolean) =>
    (work: Work, ms?: number, ...given: unknown[]) =>
      clock.start(() => enter(() => work(...given)), ms, repeats);
  const stop = (id: number) => clock.stop(id);
  const began = clock.now;

  Object.assign(globals, {
    global: globals,
    window: globals,
    self: globals,
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    TextEncoder,
    setTimeout: timer(false),
    setInterval: timer(true),
    clearTimeout: stop,
    clearInterval: stop,
    requestAnimationFrame: (work: Work) => clock.start(() => enter(() => work(clock.now)), 16),
    cancelAnimationFrame: stop,
    nativePerformanceNow: () => clock.now - began,
    performance: { now: () => clock.now - began, timeOrigin: began },
    nativeLoggingHook: (message: string, level: number) => {
      if (LOG_LEVELS[level] === 'error') fail(message);
    },
    nativeFabricUIManager: views.fabric,
    RN$Bridgeless: true,
    RN$handleException: (error: unknown) => {
      report(error);
      return true;
    },
    RN$registerCallableModule: (name: string, module: () => Record<string, Work>) =>
      modules.set(name, module),
    RN$LegacyInterop_UIManager_getConstants: () => ({
      genericBubblingEventTypes: {},
      genericDirectEventTypes: {},
      LazyViewManagersEnabled: true,
    }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  });
  // The phone's clock is ours.
  const now = () => clock.now;
  (
    own(`now => {
    const RealDate = Date;
    globalThis.Date = class Date extends RealDate {
      constructor(...given) { given.length ? super(...given) : super(now()); }
      static now() { return now(); }
    };
  }`) as (now: () => number) => void
  )(now);

  const toError = own('(message) => new Error(message)') as (message: string) => Error;
  const toBytes = own('(bytes) => Uint8Array.from(bytes)') as (content: Uint8Array) => Uint8Array;
  return {
    globals,
    run: (script) => enter(() => script.runInContext(context)),
    enter,
    call: (module, method, ...given) =>
      enter(() =>
        modules
          .get(module)?.()
          [method]?.(...given),
      ),
    error: toError,
    bytes: toBytes,
  };
}

/** What the phone's half of Expo adds to the engine. */
export const EXPO_GLOBALS = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  uuidv4: () => crypto.randomUUID(),
  reloadAppAsync: async () => {},
  expoModulesCoreVersion: { version: '57' },
};
