import { clientMessage, errorCode, getSOAErrorText, getSOAErrorTexts, lookIfUnsure } from './failures';
import type { Answer, Failure } from './http';

const refused = (body: unknown): Failure => ({ kind: 'refused', status: 400, body });

test('the newer services name their reason in the first error', () => {
  const failure = refused({ errors: [{ message: 'Order taken', error_code: 4001 }, { message: 'Other' }] });
  expect(getSOAErrorText(failure)).toBe('Order taken');
  expect(getSOAErrorTexts(failure)).toEqual(['Order taken', 'Other']);
  expect(errorCode(failure)).toBe(4001);
});

test.each([
  [{ server_response: 'Job is running' }, 'Job is running'],
  [{ server_message: 'Customer exists' }, 'Customer exists'],
  [[{ client_message: 'Wrong number' }], 'Wrong number'],
])('the main service says %j', (body, message) => {
  expect(clientMessage(refused(body))).toBe(message);
});

test.each<[string, Failure | undefined]>([
  ['no failure', undefined],
  ['no answer', { kind: 'no answer' }],
  ...[
    null,
    '',
    '<h1>Bad gateway',
    7,
    [],
    [null],
    {},
    { errors: null },
    { errors: 'x' },
    { errors: [] },
    { errors: [null] },
  ].map((body): [string, Failure] => [JSON.stringify(body), refused(body)]),
  ['values of other types', refused({ errors: [{ message: { a: 1 }, error_code: 'x' }], server_message: 5 })],
  ['an empty message', refused({ errors: [{ message: '', display_text: 'Shown elsewhere' }] })],
])('nothing is read from %s', (_, failure) => {
  expect(getSOAErrorText(failure)).toBe('');
  expect(getSOAErrorTexts(failure)).toEqual([]);
  expect(errorCode(failure)).toBeUndefined();
  expect(clientMessage(failure)).toBe('');
});

const lost = { ok: false, failure: { kind: 'no answer' } } as const;
const no = (status: number) => ({ ok: false, failure: { kind: 'refused', status, body: null } }) as const;
const yes = (data: string) => ({ ok: true, status: 200, data }) as const;

test.each<[string, Answer<string>, Answer<string>, Answer<string>]>([
  ['a write that was answered stands', yes('written'), yes('done'), yes('written')],
  ['a refusal stands', no(400), yes('done'), no(400)],
  ['a lost write that was done is a success', lost, yes('done'), yes('done')],
  ['so is one behind a failing gateway', no(504), yes('done'), yes('done')],
  ['a lost write that was not done stays lost', lost, yes('as before'), lost],
  ['and so does one that cannot be looked up', lost, no(404), lost],
])('%s', async (_, written, found, expected) => {
  const isDone = (record: string) => record === 'done';
  expect(await lookIfUnsure(written, async () => found, isDone)).toEqual(expected);
});
