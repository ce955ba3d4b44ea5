import { useState } from 'react';

/**
 * Whether to show something above a list. If it arrives late, it waits until it `mayAppear`, or it would move the rows
 * under a finger. From then on it stays.
 */
export function useAppearance(isReady: boolean, mayAppear: boolean): boolean {
  const [hasAppeared, setHasAppeared] = useState(false);
  if (isReady && mayAppear && !hasAppeared) setHasAppeared(true);
  return isReady && hasAppeared;
}
