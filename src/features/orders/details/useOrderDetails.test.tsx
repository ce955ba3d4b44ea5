import { act } from '@testing-library/react-native';
import { type Answer, send } from '@/core/api/http';
import type { Order } from '@/core/api/types/orders';
import { pushArrived } from '@/core/services/pushMessages';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { updateOrderItemQty } from '../lines/orderLines';
import { type OrderPage, useOrderDetails } from './useOrderDetails';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/core/services/outsideClient', () => ({
  outsideClient: () => ({ report: jest.fn(), setUser: jest.fn() }),
}));

const order: Order = {
  orderId: 7,
  status: 'PENDING',
  retailer_products: [{ retailerProductId: 1, quantity: 2, sellingPrice: 50 }],
};
const noAnswer = { ok: false, failure: { kind: 'no answer' } } as const;

beforeEach(() => jest.mocked(showToast).mockClear());

function Probe({ show }: { show: (page: OrderPage) => void }) {
  show(useOrderDetails(7));
  return null;
}

/** Opens the order. The test answers each request itself. */
async function openOrder() {
  const requests: { path: string; body: unknown; answer: (answer: Answer<unknown>) => Promise<void> }[] = [];
  jest.mocked(send).mockImplementation(
    (_, url, { body } = {}) =>
      new Promise<never>((resolve) => {
        const answer = async (data: Answer<unknown>) => act(async () => resolve(data as never));
        requests.push({ path: url.split('/order/')[1] ?? url, body, answer });
      }),
  );
  let page: OrderPage | undefined;
  renderInApp(
    <Probe
      show={(shown) => {
        page = shown;
      }}
    />,
  );
  const next = async (path: string) => {
    // `useLatestRequest` starts each load in a timer, in case a newer one replaces it.
    await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
    const position = requests.findIndex((request) => request.path.includes(path));
    expect(position).toBeGreaterThan(-1);
    return requests.splice(position, 1)[0] as (typeof requests)[number];
  };
  const press = (run: (page: OrderPage) => void) => act(async () => run(page as OrderPage));
  return { next, press, requests, now: () => page as OrderPage };
}
const ok = (data: Order) => ({ ok: true, status: 200, data: { data } }) as const;

test('an order is accepted once, and what was loaded before that comes too late', async () => {
  const { next, press, requests, now } = await openOrder();
  await (await next('details')).answer(ok(order));
  await press((page) => page.handleRefresh());
  const refresh = await next('details');
  await press((page) => {
    page.submit();
    page.submit();
    void page.cancelOrderReason('SHOP_CLOSED');
  });
  const accept = await next('accept');
  expect(requests).toEqual([]);
  expect(now().running).toBe('submitting');

  await accept.answer(ok({ ...order, status: 'READY TO SHIP' }));
  await refresh.answer(ok(order));
  expect(now()).toMatchObject({ order: { status: 'READY TO SHIP' }, running: null, loading: 'ready' });
  expect(now().isNextDeliveryStateDisabled).toBe(true);
});

test('changes that could not be sent are still there', async () => {
  const { next, press, now } = await openOrder();
  await (await next('details')).answer(ok(order));
  await press((page) => page.edit((draft, loaded) => updateOrderItemQty(draft, loaded, 0, 3)));
  await press((page) => page.submit());
  // Without an answer about the order as it is now, they are sent all the same.
  await (await next('details')).answer(noAnswer);
  const modification = await next('modifications');
  expect(modification.body).toMatchObject({ retailerProducts: [{ retailerProductId: 1, quantity: 3 }] });
  await modification.answer(noAnswer);
  expect(now().running).toBe('submitting');
  await (await next('details')).answer(ok(order));
  expect(showToast).toHaveBeenCalledTimes(1);
  await (await next('details')).answer(ok(order));
  expect(now()).toMatchObject({ running: null, dialog: null, draft: { orderItems: [{ quantity: 3 }] } });

  await press((page) => page.handleRefresh());
  await (await next('details')).answer(noAnswer);
  expect(now().loading).toBe('failed');
  await press((page) => page.retry());
  await (await next('details')).answer(ok(order));
  expect(now()).toMatchObject({ loading: 'ready', draft: { orderItems: [{ quantity: 3 }] } });
});

test.each<[string, Answer<unknown>, number]>([
  ['shows as accepted', ok({ ...order, status: 'READY TO SHIP' }), 0],
  ['was cancelled meanwhile', ok({ ...order, status: 'CANCELLED' }), 1],
  ['can’t be loaded', noAnswer, 1],
])('a lost answer is a failure only if the order denies it: one that %s', async (_, found, failures) => {
  const { next, press, now } = await openOrder();
  await (await next('details')).answer(ok(order));
  await press((page) => page.submit());
  await (await next('accept')).answer(noAnswer);
  expect(now().running).toBe('submitting');
  await (await next('details')).answer(found);
  expect(now().running).toBeNull();
  expect(showToast).toHaveBeenCalledTimes(failures);
});

test('the buttons rest after a status that came with a load, but not at the first one', async () => {
  const { next, press, now } = await openOrder();
  await (await next('details')).answer(ok(order));
  expect(now().isNextDeliveryStateDisabled).toBe(false);
  await press((page) => page.handleRefresh());
  await (await next('details')).answer(ok({ ...order, status: 'READY TO SHIP' }));
  expect(now().isNextDeliveryStateDisabled).toBe(true);
});

test('a bonus order that went to another shop is told as such', async () => {
  const { next, press, now } = await openOrder();
  await (await next('details')).answer(ok(order));
  await press((page) => page.submit());
  const body = { errors: [{ error_code: 4001 }] };
  const taken = { ok: false, failure: { kind: 'refused', status: 400, body } } as const;
  await (await next('accept')).answer(taken);
  expect(now().dialog).toEqual({ kind: 'order taken' });
  await press((page) => page.handleRefresh());
  await (await next('details')).answer(taken);
  expect(now().loading).toBe('taken');
  // The order doesn't show again while it is asked about.
  await press(() => pushArrived.tell());
  const again = await next('details');
  expect(now().loading).toBe('taken');
  // The other shop may have given it back.
  await again.answer(ok(order));
  expect(now().loading).toBe('ready');
});
