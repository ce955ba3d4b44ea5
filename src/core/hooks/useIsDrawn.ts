import { useEffect, useState } from 'react';
import { whenIdle } from '@/platform/whenIdle';

/** False while a page is drawn for the first time: what may come a moment later waits for it. */
export function useIsDrawn(): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => whenIdle(() => setIsDrawn(true)), []);
  return isDrawn;
}
