import { useState } from 'react';
import { deliveryServiceability } from '@/core/api/deliveryApi';
import type { Profile } from '@/core/api/types/account';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnFocus } from '@/core/hooks/focus';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { pointOf } from '../location/shopPoint';

/** Whether a delivery partner serves the shop's location. Checked at each visit, as the shop may have moved. */
export function usePartnerService(profile: Profile) {
  const request = useLatestRequest();
  /** Null until the server has answered for the first time. */
  const [isServed, setIsServed] = useState<boolean | null>(null);
  const [showFillBusinessDetailsAlert, setShowAlert] = useState(false);

  function checkPartnerServiceability() {
    request.cancel();
    if (!pointOf(profile)) {
      setIsServed(false);
      setShowAlert(true);
    } else if (profile.isDeliverySupportOpted) setIsServed(true);
    else {
      request.ask(
        (signal) => deliveryServiceability('GET', undefined, signal),
        (answer) => {
          if (answer.ok) return setIsServed(answer.data.isServiceableByDeliveryPartner === true);
          errorToast();
          setIsServed((known) => known ?? false);
        },
      );
    }
  }
  useOnFocus(checkPartnerServiceability);

  return {
    isLoading: isServed === null,
    isServiceableByDeliveryPartner: isServed === true,
    showFillBusinessDetailsAlert,
    closeAlert: () => setShowAlert(false),
  };
}
