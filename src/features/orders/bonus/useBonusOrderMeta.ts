import { useEffect, useState } from 'react';
import { type BonusOrderMeta, getBonusOrderMeta } from '@/core/services/remoteConfig';
import { useMain } from '@/core/state/hooks';

/**
 * The marketplace's settings and texts for bonus orders. Empty until they have loaded, or if there are none.
 */
export function useBonusOrderMeta() {
  const language = useMain((main) => main.language);
  const [meta, setMeta] = useState<BonusOrderMeta>({});

  useEffect(() => {
    let isShown = true;
    void getBonusOrderMeta().then((known) => isShown && setMeta(known));
    return () => {
      isShown = false;
    };
  }, []);

  /** Picks the retailer's language from a text, else English. */
  const say = (text?: Record<string, string>) => text?.[language] || text?.en || '';
  return { meta, say };
}
