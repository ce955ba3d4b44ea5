import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useOnFocus, useOnReturn } from './focus';

/** A screen that the test can hide and show again. */
function screen() {
  const listeners: Record<string, Set<() => void>> = { focus: new Set(), blur: new Set() };
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      listeners[event]?.add(listener);
      return () => listeners[event]?.delete(listener);
    },
  };
  const emit = (event: string) => {
    for (const listener of listeners[event] ?? []) listener();
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
  );
  return { wrapper, emit };
}

test('each visit counts once, however often the screen is drawn, and a return is not the first', () => {
  const { wrapper, emit } = screen();
  const visits: string[] = [];
  const returns: string[] = [];
  const { rerender, unmount } = renderHook(
    ({ shop }: { shop: string }) => {
      useOnFocus(() => void visits.push(shop));
      useOnReturn(() => void returns.push(shop));
    },
    { wrapper, initialProps: { shop: 'first' } },
  );
  rerender({ shop: 'second' });
  emit('focus');
  emit('blur');
  emit('focus');
  unmount();
  emit('focus');
  expect(visits).toEqual(['first', 'second']);
  expect(returns).toEqual(['second']);
});
