import { useEffect, useState } from 'react';
import { type BonusOrderMeta, getBonusOrderMeta } from '@/core/services/remoteConfig';
import { useMain } from '@/core/state/hooks';

/** What the marketplace says about bonus orders. Empty until it is known, and when nothing is set. */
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

  /** One of its texts in the retailer's language. */
  const say = (text?: Record<string, string>) => text?.[language] || text?.en || '';
  return { meta, say };
}
