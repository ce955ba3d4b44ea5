import { useEffect, useEffectEvent, useState } from 'react';
import * as deliveryApi from '@/core/api/deliveryApi';
import type { DeliveryPartnerDetails, Order } from '@/core/api/types/orders';
import { errorToast } from '@/core/helpers/errorToast';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { withPartner } from '../details/orderWork';
import { needsPartner } from '../orderStatus';

/** The result of the last search, and the loaded order that it was for. */
interface SearchResult {
  order: Order;
  /** Null if the search failed. */
  partner: DeliveryPartnerDetails | null;
}

/** Searches for a delivery partner if the order needs one, each time that the order has loaded. */
export function usePartnerSearch(order: Order) {
  const requests = useLatestRequest();
  const [last, setLast] = useState<SearchResult | null>(null);
  const isDue = needsPartner(order);
  const result = last?.order === order ? last : null;

  function search() {
    setLast(null);
    requests.ask(
      (signal) => deliveryApi.assignDeliveryPartner('GET', order.orderId, undefined, signal),
      (answer) => {
        setLast({ order, partner: answer.ok ? answer.data : null });
        if (!answer.ok) errorToast();
      },
    );
  }

  const searchIfDue = useEffectEvent(() => {
    if (isDue) search();
    else requests.cancel();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for every new record
  useEffect(() => searchIfDue(), [order]);

  function partnerLookup() {
    if (!isDue || result?.partner) return null;
    return result ? 'failed' : 'running';
  }

  return {
    /** The order with the latest data of its delivery partner. */
    order: result?.partner ? withPartner(order, result.partner) : order,
    partnerLookup: partnerLookup(),
    search,
  };
}

export type PartnerLookup = ReturnType<typeof usePartnerSearch>['partnerLookup'];
