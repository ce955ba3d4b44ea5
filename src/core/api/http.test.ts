import { type Envelope, getParams, REQUEST_TIMEOUT_MS, send, UPLOAD_TIMEOUT_MS } from './http';

const URL = 'https://shop.example/orders';
const noAnswer = { ok: false, failure: { kind: 'no answer' } };
const cancelled = { ok: false, failure: { kind: 'cancelled' } };

const fetchMock = jest.fn();
beforeEach(() => {
  fetchMock.mockReset();
  global.fetch = fetchMock;
});

function answerWith(status: number, text: string, headers = {}) {
  fetchMock.mockResolvedValue({
    ok: status >= 200 && status < 300,
    status,
    headers: new Headers(headers),
    text: async () => text,
  });
}

/** A server that never answers; only a timeout or an abort ends the request. */
function hang() {
  fetchMock.mockImplementation(
    (_url, { signal }) =>
      new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted')))),
  );
}

/** An `XMLHttpRequest`, which tells how far a form is sent. */
class Upload {
  static latest: Upload | undefined;
  upload = { onprogress: () => {} };
  onload = () => {};
  onabort = () => {};
  status = 200;
  responseText = '';
  open = jest.fn();
  setRequestHeader = jest.fn();
  getResponseHeader = () => null;
  abort = () => this.onabort();

  send() {
    Upload.latest = this;
  }
}
beforeAll(() => void Object.assign(global, { XMLHttpRequest: Upload }));

test.each([
  [200, '{"url":"/a"}', { ok: true, status: 200, data: { url: '/a' } }],
  [413, 'Too large', { ok: false, failure: { kind: 'refused', status: 413, body: 'Too large' } }],
  [200, '', noAnswer],
])('a form that is answered with %i and "%s"', async (status, responseText, answer) => {
  const sent = send('POST', URL, { form: new FormData() });
  Object.assign(Upload.latest as Upload, { status, responseText }).onload();
  expect(await sent).toEqual(answer);
});

test.each([
  ['a record', 200, '{"id":1}', { ok: true, status: 200, data: { id: 1 } }],
  ['nothing', 204, '', { ok: true, status: 204, data: null }],
  ['plain words', 200, 'Done', { ok: true, status: 200, data: 'Done' }],
  ['half a record', 200, '{"id":', noAnswer],
  ['the sign-in page of a Wi-Fi', 200, '<!doctype html><p>Welcome', noAnswer],
  [
    'a refusal',
    401,
    '{"errors":[]}',
    { ok: false, failure: { kind: 'refused', status: 401, body: { errors: [] } } },
  ],
  [
    'a refusal in HTML',
    502,
    '<h1>Bad',
    { ok: false, failure: { kind: 'refused', status: 502, body: '<h1>Bad' } },
  ],
])('%s', async (_, status, text, answer) => {
  answerWith(status, text);
  expect(await send('GET', URL)).toEqual(answer);
});

// If an answer breaks off, Android returns the part that has arrived, which may be nothing.
test.each([
  [{ 'content-length': '0' }, { ok: true, status: 200, data: null }],
  [{ 'content-length': '512' }, noAnswer],
  [{}, noAnswer],
])('an empty 200 with the headers %j', async (headers, answer) => {
  answerWith(200, '', headers);
  expect(await send('POST', URL)).toEqual(answer);
});

test('a request that is cancelled while its body arrives is cancelled, also on Android', async () => {
  const caller = new AbortController();
  const text = async () => {
    caller.abort();
    return '{"id":';
  };
  fetchMock.mockResolvedValue({ ok: true, status: 200, text });
  expect(await send('GET', URL, { signal: caller.signal })).toEqual(cancelled);
});

test.each<[Envelope, string, boolean]>([
  [{ data: 'record' }, '{"data":{}}', true],
  [{ data: 'record' }, '{"data":null}', false],
  [{ data: 'record' }, '{"data":[]}', false],
  [{ results: 'list' }, '{"results":[]}', true],
  [{ results: 'list' }, '{}', false],
  [{ id: 'value', url: 'value' }, '{"id":0,"url":"/a"}', true],
  [{ id: 'value', url: 'value' }, '{"id":1,"url":""}', false],
  [{ data: { products: 'list' } }, '{"data":{"products":[]}}', true],
  [{ data: { products: 'list' } }, '{"data":{}}', false],
  [{}, '{}', true],
  [{}, 'null', false],
  [{}, 'Done', false],
])('for one who needs %j, %s is an answer: %s', async (needs, text, isAnswer) => {
  answerWith(200, text);
  expect(await send('GET', URL, { needs })).toMatchObject(isAnswer ? { ok: true } : noAnswer);
});

test('offline is no answer', async () => {
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  expect(await send('GET', URL)).toEqual(noAnswer);
});

test('a connection that breaks off in the middle is no answer', async () => {
  const text = () => Promise.reject(new TypeError('terminated'));
  fetchMock.mockResolvedValue({ ok: true, status: 200, text });
  expect(await send('GET', URL)).toEqual(noAnswer);
});

describe('waiting', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  /** Waits until just before the end, and then for the end. */
  async function expectEnd(answer: Promise<unknown>, afterMs: number) {
    const settled = jest.fn();
    void answer.then(settled);
    await jest.advanceTimersByTimeAsync(afterMs - 1);
    expect(settled).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(await answer).toEqual(noAnswer);
  }

  test('a request gives up after its time', async () => {
    hang();
    await expectEnd(send('POST', URL), REQUEST_TIMEOUT_MS);
  });

  test('an upload gives up only once it stands still, unless its caller sets a limit', async () => {
    const form = new FormData();
    const answer = send('POST', URL, { form });
    for (let times = 0; times < 3; times += 1) {
      await jest.advanceTimersByTimeAsync(UPLOAD_TIMEOUT_MS - 1);
      Upload.latest?.upload.onprogress();
    }
    await expectEnd(answer, UPLOAD_TIMEOUT_MS);

    const limited = send('POST', URL, { form, timeoutMs: 5000 });
    Upload.latest?.upload.onprogress();
    await expectEnd(limited, 5000);
  });
});

test('a request is cancelled by its caller, before or while it runs', async () => {
  hang();
  const caller = new AbortController();
  const answer = send('GET', URL, { signal: caller.signal });
  caller.abort();
  expect(await answer).toEqual(cancelled);
  expect(await send('GET', URL, { signal: caller.signal })).toEqual(cancelled);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test.each([
  [
    { offset: 0, limit: 20, searchText: '', status: null, inStock: false, category: 'undefined' },
    'offset=0&limit=20',
  ],
  [{ all: true, ids: [1, 2] }, 'all=true&ids=1%2C2'],
  [{ searchText: 'दूध & tea' }, 'searchText=%E0%A4%A6%E0%A5%82%E0%A4%A7%20%26%20tea'],
  [{ searchText: 'tea 🫖'.slice(0, -1) }, 'searchText=tea%20%EF%BF%BD'],
])('the query of %j', (query, params) => {
  expect(getParams(query)).toBe(params);
});
