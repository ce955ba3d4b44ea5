import { useEffect, useState } from 'react';
import { getBonusOrderPopupCount, setBonusOrderPopupCount } from '@/core/storage/appStorage';
import { useBonusOrderMeta } from './useBonusOrderMeta';

/** Whether to explain bonus orders first. The marketplace sets how many times that happens. */
export function useBonusOrderIntro() {
  const { noOfBonusOrderPopup = 0 } = useBonusOrderMeta().meta;
  const [timesRead, setTimesRead] = useState<number | null>(null);
  const [isRead, setIsRead] = useState(false);

  useEffect(() => {
    void getBonusOrderPopupCount().then((count) => setTimesRead(Number(count) || 0));
  }, []);

  function finish() {
    setIsRead(true);
    void setBonusOrderPopupCount((timesRead ?? 0) + 1);
  }

  return { isDue: !isRead && timesRead !== null && timesRead < noOfBonusOrderPopup, finish };
}
