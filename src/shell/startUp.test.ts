import AsyncStorage from '@react-native-async-storage/async-storage';
import { appVersion, utmLeads } from '@/core/api/appApi';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as attributionTracking from '@/core/services/attributionTracking';
import { getUTMLeadId, setLastUpdateCheck } from '@/core/storage/appStorage';
import { openedLink } from '@/platform/links';
import { logInstall, startUp } from './startUp';

jest.mock('@/core/api/appApi', () => ({
  appVersion: jest.fn(),
  utmLeads: jest.fn(),
  multilingualStrings: () => new Promise(() => {}),
}));
jest.mock('@/core/config', () => {
  const actual = jest.requireActual('@/core/config');
  return { ...actual, Config: { ...actual.Config, FLAVOR: 'prod', VERSION_CODE: 10 } };
});
jest.mock('@/core/services/adsAppEvents');
jest.mock('@/core/services/attributionTracking');
jest.mock('@/core/services/engagementTracking');
jest.mock('@/platform/links', () => ({ openedLink: jest.fn() }));
jest.mock('@/platform/whenIdle', () => ({ whenIdle: (task: () => void) => task() }));

const yes = (data: unknown) => ({ ok: true, status: 200, data }) as never;

async function start() {
  const { route, update } = startUp();
  expect(await route).toBe('Auth');
  await new Promise(setImmediate);
  return update;
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(appVersion).mockResolvedValue(yes(null));
  await AsyncStorage.clear();
});

test('the installation is told once', async () => {
  await logInstall();
  await logInstall();
  expect(jest.mocked(adsAppEvents.logEvent).mock.calls).toEqual([['APP_INSTALLED_SUCCESSFULLY']]);
  expect(jest.mocked(attributionTracking.logEvent).mock.calls).toEqual([['App_Installed_Successfully']]);
});

test('without a link there is no lead', async () => {
  await start();
  expect(utmLeads).not.toHaveBeenCalled();
});

test.each([
  ['https://shop.example/join?utm_source=asha?more', 'utm_source=asha', { _id: 'lead' }],
  ['https://shop.example/join', '', { data: { _id: 'lead' } }],
])('%s becomes a lead, once', async (link, utmParametersUri, answer) => {
  jest.mocked(openedLink).mockResolvedValue(link);
  jest.mocked(utmLeads).mockResolvedValue(yes(answer));
  await start();
  await start();
  expect(jest.mocked(utmLeads).mock.calls).toEqual([['POST', {}, { utmParametersUri, platform: 'B2B_APP' }]]);
  expect(await getUTMLeadId()).toBe('lead');
});

test.each([
  ['NONMANDATORY', '11', null, true],
  ['NONMANDATORY', 11, 47, false],
  ['NONMANDATORY', 11, 48, true],
  ['NONMANDATORY', 11, -1000, true],
  ['MANDATORY', 11, 0, true],
  ['MANDATORY', 10, null, false],
  ['MANDATORY', 'soon', null, false],
])(
  'a %s version %p, last offered %p hours ago, is offered: %p',
  async (updateType, latestVersion, hours, isOffered) => {
    if (hours !== null) await setLastUpdateCheck(new Date(Date.now() - hours * 3_600_000));
    jest.mocked(appVersion).mockResolvedValue(yes({ updateType, latestVersion }));
    expect((await start()) !== null).toBe(isOffered);
  },
);
