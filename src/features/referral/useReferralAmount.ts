import { useEffect, useState } from 'react';
import { getRefferalMeta } from '@/core/services/remoteConfig';

const USUAL_RUPEES = 100;

/** The amount in rupees that a referral earns. */
export function useReferralAmount(): number {
  const [amount, setAmount] = useState(USUAL_RUPEES);
  useEffect(() => {
    void getRefferalMeta().then(setAmount);
  }, []);
  return amount;
}
