/** The kinds of things on which every module of Expo is built. */

type Listener = (...news: unknown[]) => void;

/** Kept beside the emitters, not in them: the app goes through all that it finds in there. */
const listeners = new WeakMap<EventEmitter, Map<string, Set<Listener>>>();

export class EventEmitter {
  addListener(event: string, listener: Listener) {
    const events = listeners.get(this) ?? new Map<string, Set<Listener>>();
    const all = events.get(event) ?? new Set();
    listeners.set(this, events.set(event, all.add(listener)));
    return { remove: () => void all.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    listeners.get(this)?.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    listeners.get(this)?.delete(event);
  }
  emit(event: string, ...news: unknown[]) {
    for (const listener of [...(listeners.get(this)?.get(event) ?? [])]) listener(...news);
  }
  listenerCount(event: string) {
    return listeners.get(this)?.get(event)?.size ?? 0;
  }
  startObserving() {}
  stopObserving() {}
}

export class NativeModule extends EventEmitter {}

/** Something of the phone's that the app holds in its hand: a file, a player, a drawing. */
export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {
  nativeRefType = 'unknown';
}
