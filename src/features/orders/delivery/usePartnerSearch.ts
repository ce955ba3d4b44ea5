import { useEffect, useEffectEvent, useState } from 'react';
import * as deliveryApi from '@/core/api/deliveryApi';
import type { DeliveryPartnerDetails, Order } from '@/core/api/types/orders';
import { errorToast } from '@/core/helpers/errorToast';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { withPartner } from '../details/orderWork';
import { needsPartner } from '../orderStatus';

/** How the last search went, and for which record of the order. */
interface SearchResult {
  order: Order;
  /** Null when the search failed. */
  partner: DeliveryPartnerDetails | null;
}

/** Asks for a delivery partner when it is the order's turn, each time that the order has been loaded. */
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
    /** The order with what is known of its delivery partner by now. */
    order: result?.partner ? withPartner(order, result.partner) : order,
    partnerLookup: partnerLookup(),
    search,
  };
}

export type PartnerLookup = ReturnType<typeof usePartnerSearch>['partnerLookup'];
