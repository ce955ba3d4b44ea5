import { readTickerItems, textRuns } from './tickerItems';

const readable = { id: 'a', text: 'Hello', background: "['#FDC559', '#D08F10']" };

test.each([
  ['two colours', readable.background, ['#FDC559', '#D08F10']],
  ['one colour', "['#FDC559']", ['#FDC559', '#FDC559']],
  ['no colour', '[]', null],
  ['something else than a colour', "['#FDC559', 'url(x)']", null],
  ['a list that breaks off', "['#FDC559'", null],
  ['no background', undefined, null],
])('a message with %s', (_case, background, colors) => {
  const items = [readable, { ...readable, background }];
  expect(readTickerItems(items)?.[1]?.colors ?? null).toEqual(colors);
});

test('a message without a text is an empty one', () => {
  expect(readTickerItems([{ ...readable, text: null }])).toMatchObject([{ id: 'a', text: '' }]);
});

test('no list, no messages', () => {
  expect(readTickerItems(undefined)).toBeNull();
});

test.each([
  ['<b>4 more  orders</b> to go', ['4 more orders', 'to go']],
  ['<b>12</b> <b>customers</b>', ['12', 'customers']],
  ['Only <i>these</i> marks count', ['Only <i>these</i> marks count']],
])('%s', (text, runs) => {
  expect(textRuns(text)).toEqual(runs);
});
