import { type Engine, EXPO_GLOBALS } from '../engine';
import { community } from './community';
import { expo } from './expo';
import { NativeModule } from './expoCore';
import { nativeHalf, nativeViews } from './halves';
import type { Insides, Packages } from './insides';
import { reactNative } from './reactNative';
import { noteLack, standIn } from './standIns';

function byModule(packages: Packages) {
  const found = new Map<string, { packageName: string; members: Record<string, unknown> }>();
  for (const [packageName, modules] of Object.entries(packages))
    for (const [module, members] of Object.entries(modules)) found.set(module, { packageName, members });
  return found;
}

/** Gives the engine the phone's native modules. */
export function installModules({ globals }: Engine, phone: Insides) {
  const others = byModule({ 'react-native': reactNative(phone), ...community(phone) });
  const expos = byModule(expo(phone));

  function finder(all: typeof others, makeBase: (module: string) => object) {
    const made = new Map<string, object>();
    return (module: string): object | null => {
      const known = made.get(module);
      if (known) return known;
      const own = all.get(module);
      if (!own) {
        noteLack(module);
        return null;
      }
      const module_ = standIn(own.packageName, module, own.members, makeBase(module));
      made.set(module, module_);
      return module_;
    };
  }
  const findOther = finder(others, () => ({}));
  const findExpo = finder(expos, (name) => Object.assign(new NativeModule(), { __expo_module_name__: name }));
  const proxyOf = (find: (name: string) => object | null) =>
    new Proxy({}, { get: (_, name) => (typeof name === 'string' ? (find(name) ?? undefined) : undefined) });

  Object.assign(globals, {
    __turboModuleProxy: findOther,
    nativeModuleProxy: proxyOf(findOther),
    __nativeComponentRegistry__hasComponent: (name: string) => nativeViews().has(name),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) =>
      nativeViews().has(name) ? { Commands: {}, NativeProps: {} } : null,
    expo: {
      ...EXPO_GLOBALS,
      modules: proxyOf(findExpo),
      getViewConfig(module: string, view = '') {
        const own = expos.get(module);
        const found = own && nativeHalf(own.packageName, module).views.get(view);
        if (!found) return null;
        return {
          validAttributes: Object.fromEntries(found.props.map((name) => [name, true])),
          directEventTypes: Object.fromEntries(
            found.events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }]),
          ),
        };
      },
    },
  });
  return {
    tellExpo: (module: string, event: string, news: object) =>
      (findExpo(module) as NativeModule).emit(event, news),
  };
}
