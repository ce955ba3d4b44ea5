import { mergeTexts } from './mergeTexts';

const under = { ORDERS: { en: 'Orders', hi: 'ऑर्डर' }, CLOSE: { en: 'Close' } };

test('a sent text replaces the one in its language, and nothing else', () => {
  const { ORDERS, CLOSE, NEWS } = mergeTexts(under, { ORDERS: { en: 'My orders' }, NEWS: { hi: 'समाचार' } });
  expect([ORDERS?.en, ORDERS?.hi]).toEqual(['My orders', 'ऑर्डर']);
  expect(CLOSE?.en).toBe('Close');
  expect([NEWS?.en, NEWS?.hi]).toEqual([undefined, 'समाचार']);
  expect(under.ORDERS.en).toBe('Orders');
});

test.each([
  ['nothing', null],
  ['what stands there already', { ORDERS: { en: 'Orders' } }],
  ['an empty text', { ORDERS: { en: '' } }],
  ['a value that is no text', { ORDERS: { en: 5 }, CLOSE: 'Close', NEWS: null }],
])('%s leaves the very table, so that no screen is redrawn', (_, sent) => {
  expect(mergeTexts(under, sent as never)).toBe(under);
});
