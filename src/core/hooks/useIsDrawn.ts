import { useEffect, useState } from 'react';
import { whenIdle } from '@/platform/whenIdle';

/** False during the first render. Parts of a page that can come a moment later wait for it. */
export function useIsDrawn(): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => whenIdle(() => setIsDrawn(true)), []);
  return isDrawn;
}
