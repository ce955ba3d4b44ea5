import { act } from '@testing-library/react-native';
import { type Answer, getParams, send } from '@/core/api/http';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { tabOf } from './orderListTabs';
import { type OrderList, useOrderList } from './useOrderList';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const noAnswer = { ok: false, failure: { kind: 'no answer' } } as const;
const page = (from: number, next?: string) => ({
  ok: true as const,
  status: 200,
  data: { data: Array.from({ length: 10 }, (_, index) => ({ id: from + index })), next },
});
const counts = { ok: true, status: 200, data: { data: { total: 30 } } } as const;

function Probe({ show }: { show: (list: OrderList) => void }) {
  show(useOrderList());
  return null;
}

/** Opens the list. `answers` has the answer for the end of an address; any other request gets none. */
async function openList(answers: Record<string, Answer<unknown>>, orderStatus = '') {
  const asked: string[] = [];
  jest.mocked(send).mockImplementation(async (_, url, { query = {}, signal } = {}) => {
    const address = `${url.split('/').at(-1)}?${getParams(query)}`;
    if (/^(pending|in-progress|closed|page)/.test(address)) asked.push(address);
    const found = Object.keys(answers).find((end) => address.startsWith(end));
    if (found) return (signal?.aborted ? noAnswer : answers[found]) as never;
    return new Promise<never>(() => {});
  });
  let list: OrderList | undefined;
  const show = (shown: OrderList) => {
    list = shown;
  };
  renderInApp(<Probe show={show} />, { params: { orderStatus }, main: { orderCountStats: { total: 30 } } });
  const pass = (ms = 0) => act(async () => jest.advanceTimersByTimeAsync(ms));
  await pass();
  const press = async (run: (list: OrderList) => void) => {
    act(() => run(list as OrderList));
    await pass();
  };
  return { asked, answers, press, pass, now: () => list as OrderList };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showToast).mockClear();
});
afterEach(() => jest.useRealTimers());

test('each tab asks for its orders as the service pages them', async () => {
  const { asked, press } = await openList({}, 'progress');
  await press((list) => list.selectTab(tabOf('closed')));
  expect(asked).toEqual(['in-progress?', 'closed?page=1&limit=10']);
});

test('a search waits for the last letter, and stays when the tab changes', async () => {
  const { asked, press, pass, now } = await openList({ pending: page(1) });
  await press((list) => list.search('as'));
  expect(now().kind).toBe('loading');
  await pass(299);
  await press((list) => list.search('ash'));
  await pass(300);
  await press((list) => list.selectTab(tabOf('closed')));
  expect(asked.slice(1)).toEqual([
    'pending?page=1&limit=10&searchText=ash',
    'closed?page=1&limit=10&searchText=ash',
  ]);
});

test('orders that load again reach as far down as the retailer has scrolled', async () => {
  const { asked, answers, press, now } = await openList({
    pending: page(1, '/page2'),
    page2: page(11, '/page3'),
    page3: page(21),
  });
  await press((list) => list.pages.loadMore());
  await press((list) => list.scrolledTo(14));
  expect(now().orders).toHaveLength(20);
  answers.pending = page(0, '/page2');
  await press((list) => list.refreshList());
  expect(now().orders).toHaveLength(20);
  expect(now().orders[0]).toEqual({ id: 0 });
  expect(asked.slice(2)).toEqual(['pending?page=1&limit=20', 'page2?']);

  answers.page2 = noAnswer;
  await press((list) => list.refreshList());
  expect(asked.slice(5)).toEqual(['page2?', 'page2?', 'page2?']);
  expect(now()).toMatchObject({ kind: 'ready', pages: { status: 'failed' } });
  expect(now().orders).toHaveLength(20);
});

test('the list loads and the pull ends whatever the counts answer', async () => {
  const { answers, press, now } = await openList({ pending: page(1) });
  answers.count = noAnswer;
  answers.pending = page(5);
  await press((list) => list.pages.reload());
  expect(now()).toMatchObject({ kind: 'ready', pages: { status: 'ready' } });
  expect(now().orders[0]).toEqual({ id: 5 });
});

test('orders that could not be loaded are told, and come with the next try', async () => {
  const { answers, press, now } = await openList({ pending: noAnswer, count: counts });
  expect(now().kind).toBe('failed');
  expect(showToast).toHaveBeenCalledTimes(1);
  answers.pending = { ok: true, status: 200, data: { data: [] } };
  await press((list) => list.pages.retry());
  expect(now().kind).toBe('empty');
});
