import { useState } from 'react';
import * as orderApi from '@/core/api/orderApi';
import type { Order } from '@/core/api/types/orders';
import { useSignal } from '@/core/helpers/signal';
import { useRequest } from '@/core/hooks/useRequest';
import { returnToTab } from '@/core/navigation/returnToTab';
import { useNavigator } from '@/core/navigation/routes';
import { currentText } from '@/core/texts/currentText';
import { rejectOrder } from '../cancel/rejectOrder';
import { acceptOrder } from '../changeOrder';
import { orderNews, useOrderOperations } from '../orderOperations';
import { isAccepted, isNewOrder } from '../orderStatus';
import { isTaken } from './orderTaken';

type BonusOrder =
  { kind: 'loading' } | { kind: 'failed' } | { kind: 'taken' } | { kind: 'ready'; order: Order };

interface Options {
  orderId: number;
  refreshList: () => void;
  onClose: () => void;
}

/** A bonus order is offered to several shops at once, and the first to grab it gets it. */
export function useBonusOrder({ orderId, refreshList, onClose }: Options) {
  const navigator = useNavigator();
  const { running, run, isInFront } = useOrderOperations(orderId);
  const { state, retry, reload } = useRequest({
    query: orderId,
    load: (id, signal) => orderApi.orderDetails('GET', id, {}, signal),
    // It is no offer any more if only the answer to an earlier grab got lost, or if it was declined or cancelled.
    onLoaded: ({ data }) => !isNewOrder(data) && openOrder(data),
  });
  const [wasTooLate, setWasTooLate] = useState(false);

  function offer(): BonusOrder {
    if (wasTooLate || (state.kind === 'failed' && isTaken(state.failure))) return { kind: 'taken' };
    return state.kind === 'ready' ? { kind: 'ready', order: state.data.data } : state;
  }

  /** Opens the order, unless the retailer has left the page meanwhile. */
  function openOrder(order: Order) {
    onClose();
    if (isInFront()) navigator.navigate('OrderDetails', { orderId: order.orderId });
  }

  useSignal(orderNews, (news) => {
    if (news.orderId !== orderId) return;
    const { answer } = news;
    if (answer.ok && isAccepted(answer.data.data)) openOrder(answer.data.data);
    else if (answer.ok) {
      onClose();
      if (isInFront()) returnToTab(navigator, 'OrderList');
    } else if (isTaken(answer.failure)) setWasTooLate(true);
    else reload();
  });

  return {
    offer: offer(),
    running,
    retry,
    grab: () =>
      run(
        'submitting',
        () => acceptOrder(orderId),
        () => currentText('ERROR_OCCURRED'),
      ),
    /** Returns whether the server has accepted the rejection. */
    decline: async (reason: string, isOther: boolean) =>
      state.kind === 'ready' &&
      (await run('cancelling', () => rejectOrder(state.data.data, reason, isOther))) !== null,
    leave() {
      onClose();
      refreshList();
    },
  };
}
