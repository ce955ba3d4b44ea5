import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { REQUEST_TIMEOUT_MS } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { logButtonClick } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import { launchFAQs } from '@/core/services/supportChat';
import { set } from '@/core/storage/appStorage';
import { openLink } from '@/platform/links';
import { renderInApp } from '../testing';
import { RequestTrainingButton } from './RequestTrainingButton';
import { SupportButton } from './SupportButton';

jest.mock('@/core/services/engagementTracking', () => ({ logButtonClick: jest.fn() }));
jest.mock('@/core/services/marketingTracking', () => ({ weLogEvent: jest.fn() }));
jest.mock('@/core/services/supportChat', () => ({ launchFAQs: jest.fn() }));
jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => true) }));

const profile: Profile = { code: 7, displayName: 'Asha Stores', phoneNumber: 9, setupCompleted: true };
const shop = { storeId: 7, storeName: 'Asha Stores', phoneNumber: 9 };

const FAILED = 'Oops! Something went wrong';

type Reply = { status: number; body?: object } | 'hang';
/** The server's responses to the next requests for help, and the requests received. */
let replies: Reply[];
let requests: { url: string; body: unknown; signal?: AbortSignal | null }[];
let callStatus: string;

const response = (status: number, body: object = {}) => ({
  ok: status < 300,
  status,
  text: async () => JSON.stringify(body),
});

beforeEach(async () => {
  await set(['token', 'tok']);
  jest.clearAllMocks();
  [replies, requests, callStatus] = [[], [], 'VerificationPending'];
  global.fetch = jest.fn((url: string, { method, body, signal }: RequestInit) => {
    if (method === 'GET') return Promise.resolve(response(200, { status: callStatus }));
    requests.push({ url, body: JSON.parse(String(body)), signal });
    const reply = replies.shift() ?? { status: 200 };
    if (reply !== 'hang') return Promise.resolve(response(reply.status, reply.body));
    return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted'))));
  }) as never;
});
afterEach(() => jest.useRealTimers());

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function openSheet(main: { profile: Profile } = { profile }) {
  const view = renderInApp(<SupportButton screen="Orders List" />, { main });
  await act(async () => undefined);
  await userEvent.press(screen.getByRole('button', { name: /Support/ }));
  return view;
}

test.each([
  [
    'Get Verification Call',
    'You will get a verification call shortly. Please keep your phone with you.',
    'Okay',
  ],
  ['Request Training', 'We have received your training request', 'Contact us'],
])('%s: a failed request can be sent again, and the sheet closes with its dialog', async (way, told, end) => {
  replies = [{ status: 500 }, { status: 200, body: { status: true } }];
  await openSheet();
  await press(way);
  expect(await screen.findByText(FAILED)).toBeOnTheScreen();
  await press('RETRY');
  expect(await screen.findByText(told)).toBeOnTheScreen();
  expect(requests).toHaveLength(2);
  await press(end);
  expect(screen.queryByText('Get Support')).toBeNull();
});

test.each(['Get Verification Call', 'Request Training'])(
  '%s: nothing closes the dialog before there is an answer, and without one it fails in the end',
  async (way) => {
    replies = ['hang'];
    await openSheet();
    jest.useFakeTimers();
    await press(way);
    fireEvent(screen.getByRole('progressbar'), 'requestClose');
    await act(async () => jest.advanceTimersByTime(REQUEST_TIMEOUT_MS - 1000));
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    await act(async () => jest.advanceTimersByTime(1000));
    expect(screen.getByText(FAILED)).toBeOnTheScreen();
    // The request is aborted, so a late response has no effect.
    expect(requests[0]?.signal?.aborted).toBe(true);
  },
);

test('a call is promised by status 200 only', async () => {
  replies = [{ status: 201 }];
  await openSheet();
  await press('Get Verification Call');
  expect(await screen.findByText(FAILED)).toBeOnTheScreen();
});

test('training that was asked for before is told as such', async () => {
  replies = [{ status: 200, body: { status: false } }];
  await openSheet();
  await press('Request Training');
  expect(await screen.findByText('We already have your training request')).toBeOnTheScreen();
  expect(requests).toMatchObject([
    {
      url: expect.stringMatching(/homedelivery\/v1\/logtranning\/$/),
      body: { source: 'STORE', storeCode: 7, tranningIdentifier: true },
    },
  ]);
});

test('a shop that is verified and still to be set up can call and chat', async () => {
  callStatus = 'VerificationDone';
  await openSheet({ profile: { code: 7 } });
  expect(screen.queryByRole('button', { name: 'Get Verification Call' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Request Training' })).toBeNull();
  await press('Call Us');
  expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/^tel: \+91/));
  expect(screen.queryByText('Get Support')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: /Support/ }));
  await press('Chat With Us');
  expect(launchFAQs).toHaveBeenCalledTimes(1);
});

test('the services hear of the presses under the names that they know', async () => {
  await openSheet();
  await press('Get Verification Call');
  expect(jest.mocked(logButtonClick).mock.calls.flat()).toEqual([
    { button: 'Help_Icon_Clicked', screen: 'Promote', ...shop },
    { button: 'Get Verification Call', screen: 'Orders List', ...shop },
  ]);
  expect(jest.mocked(weLogEvent).mock.calls.flat()).toEqual([
    { BUTTON: 'Help_Icon_Clicked', Page: 'Promote', ...shop },
  ]);
});

test.each([
  [
    'account_page',
    /Request Training/,
    [{ BUTTON: 'Request_Training_Clicked', screen: 'Account Page', ...shop }],
  ],
  ['', /Request Training/, [{ BUTTON: 'Request_Training_Clicked', screen: 'Promote', ...shop }]],
  ['store_perf_indicator_detail', /Need Help\?/, []],
] as const)('training from "%s" is asked for and tracked', async (view, name, events) => {
  renderInApp(<RequestTrainingButton view={view} />, { main: { profile } });
  await userEvent.press(screen.getByRole('button', { name }));
  expect(jest.mocked(weLogEvent).mock.calls.flat()).toEqual(events);
  await act(async () => undefined);
  expect(requests).toHaveLength(1);
});

test.each([
  ['false', 1],
  ['', 0],
])('a link with the value "%s" asks for training %i times', async (requestTrainingViaDeeplink, times) => {
  const route = { params: { requestTrainingViaDeeplink } };
  renderInApp(<RequestTrainingButton view="account_page" route={route} />, { main: { profile } });
  await act(async () => undefined);
  expect(requests).toHaveLength(times);
});
