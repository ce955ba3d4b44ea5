import { useState } from 'react';
import * as orderApi from '@/core/api/orderApi';
import type { Order } from '@/core/api/types/orders';
import { errorToast } from '@/core/helpers/errorToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import { returnToTab } from '@/core/navigation/returnToTab';
import { useNavigator } from '@/core/navigation/routes';
import { rejectOrder } from '../cancel/rejectOrder';
import { acceptOrder } from '../changeOrder';
import { showError } from '../showError';
import { isTaken } from './orderTaken';

type BonusOrder =
  { kind: 'loading' } | { kind: 'failed' } | { kind: 'taken' } | { kind: 'ready'; order: Order };

interface Options {
  orderId: number;
  refreshList: () => void;
  onClose: () => void;
}

/** An order that several shops are offered: it belongs to the first that grabs it. */
export function useBonusOrder({ orderId, refreshList, onClose }: Options) {
  const navigator = useNavigator();
  const { running, runAlone } = useOneAtATime<'grabbing' | 'declining'>();
  const { state, retry } = useRequest({
    query: orderId,
    load: (id, signal) => orderApi.orderDetails('GET', id, {}, signal),
  });
  const [wasTooLate, setWasTooLate] = useState(false);

  function offer(): BonusOrder {
    if (wasTooLate || (state.kind === 'failed' && isTaken(state.failure))) return { kind: 'taken' };
    return state.kind === 'ready' ? { kind: 'ready', order: state.data.data } : state;
  }

  function leave() {
    onClose();
    refreshList();
  }

  const grab = () =>
    runAlone('grabbing', async () => {
      const answer = await acceptOrder(orderId);
      if (answer.ok) {
        leave();
        navigator.navigate('OrderDetails', { orderId: answer.data.data.orderId, isJustGrabbed: true });
      } else if (isTaken(answer.failure)) setWasTooLate(true);
      else {
        errorToast();
        // Perhaps the order is the shop's already, and only the answer to an earlier grab got lost.
        if (answer.failure.kind === 'refused') refreshList();
      }
    });

  /** Answers whether the server has taken the order back. */
  async function decline(reason: string, isOther: boolean): Promise<boolean> {
    const isDeclined = await runAlone('declining', async () => {
      const answer = await rejectOrder(orderId, reason, isOther);
      if (!answer.ok) showError(answer.failure);
      return answer.ok;
    });
    if (isDeclined) {
      leave();
      returnToTab(navigator, 'OrderList');
    }
    return isDeclined === true;
  }

  return { offer: offer(), running, retry, grab, decline, leave };
}
