import type { ComponentType } from 'react';
import { useIsInFront } from './useIsInFront';

/** Passes `isFocused` to a screen: whether it is the one the retailer sees. */
export function withIsFocused<Props extends { isFocused: boolean }>(Screen: ComponentType<Props>) {
  return function FocusAware(props: Omit<Props, 'isFocused'>) {
    const isFocused = useIsInFront();
    return <Screen {...(props as Props)} isFocused={isFocused} />;
  };
}
