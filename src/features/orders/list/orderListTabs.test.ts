import { emptyTextOf, tabOf } from './orderListTabs';

test.each([
  ['progress', 'in-progress'],
  ['closed', 'closed'],
  ['', 'pending'],
  [undefined, 'pending'],
  ['pending', 'pending'],
])('a route with the order status %p opens the %s orders', (orderStatus, status) => {
  expect(tabOf(orderStatus).status).toBe(status);
});

test('only a shop that has had orders reads which ones there are none of', () => {
  const closed = tabOf('closed');
  expect(emptyTextOf(closed, { total: 5 })).toBe('NO_CLOSED_ORDERS');
  expect(emptyTextOf(closed, { total: 0 })).toBe('NO_ORDERS_YET');
  expect(emptyTextOf(closed, null)).toBe('NO_ORDERS_YET');
});
