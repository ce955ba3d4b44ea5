import { nativeHalf } from './halves';
import type { Members } from './insides';

/** What a run has asked of the phone in vain. */
export const inVain = {
  /** Our stand-ins lack it. A real phone has it. */
  missing: new Set<string>(),
  /** No phone has it. */
  unknown: new Set<string>(),
};

/** What JavaScript itself looks for in any object. */
const LANGUAGE = /^(then|toJSON|default|__esModule|\$\$typeof|constructor|prototype)$/;

/** What packages look for and do without: in the halves of other systems, in older ones, in tools for developers. */
const OPTIONAL = new Set([
  ...['AccessibilityManager', 'LinkingManager', 'ModalManager', 'FrameRateLogger', 'NativePerformanceCxx'],
  ...['DevMenu', 'DevSettings', 'EXDevLauncher'],
  ...['PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage', 'AsyncSQLiteDBStorage', 'AsyncLocalStorage'],
  ...['ExpoGo', 'ExpoAppMetrics', 'ExpoObserve', 'ExpoFontUtils', 'ExpoModulesCore'],
  ...['ExpoModulesCoreJSLogger', 'NativeModulesProxy', 'NativeUnimoduleProxy'],
  ...['expo-constants: ExponentConstants.name', 'expo-constants: ExponentConstants.appOwnership'],
  ...['expo-contacts: ExpoContactsNext.Group', 'expo-contacts: ExpoContactsNext.Container'],
  'expo-updates: ExpoUpdates.manifest',
]);
const isOptional = (name: string) =>
  // React Native's flags have the same values without it. On iOS the keystore has constants, and each view a prototype.
  OPTIONAL.has(name) || /FeatureFlagsCxx\.\w+$|ExpoSecureStore\.[A-Z_]+$|\.ViewPrototypes$/.test(name);

/** Notes that our phone has no such module, or no such part of it. */
export function noteLack(name: string) {
  if (!isOptional(name)) inVain.missing.add(name);
}

function check(where: string, members: Iterable<string>, known: Set<string>) {
  for (const name of members) {
    if (known.has(name)) continue;
    throw new Error(
      `${where}.${name} is gone from the package's native half. Mend its stand-in in phone/native.`,
    );
  }
}

/** A stand-in for a native module, with nothing that the package's own half doesn't have. */
export function standIn(packageName: string, module: string, members: Members, base: object = {}): object {
  const half = nativeHalf(packageName, module);
  const where = `${packageName}: ${module}`;
  check(where, Object.keys(members), half.names);
  for (const [name, known] of half.classes) {
    const kind = members[name];
    if (typeof kind !== 'function') continue;
    const own = Object.getOwnPropertyNames(kind.prototype).filter((member) => member !== 'constructor');
    check(`${where}.${name}`, own, known);
  }
  // Assigning would call the getters.
  const target = Object.defineProperties(base, Object.getOwnPropertyDescriptors(members));
  return new Proxy(target, {
    get(_, name) {
      if (name in target || typeof name !== 'string' || LANGUAGE.test(name)) return Reflect.get(target, name);
      const asked = `${where}.${name}`;
      if (half.names.has(name)) noteLack(asked);
      else if (!isOptional(asked)) inVain.unknown.add(asked);
      return undefined;
    },
  });
}
