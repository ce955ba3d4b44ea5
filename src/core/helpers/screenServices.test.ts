import { updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { openAppLink, openLink } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { errorToast } from './errorToast';
import { openUrl } from './openUrl';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/links', () => ({
  openLink: jest.fn(async (url: string) => !url.startsWith('sms:')),
  openAppLink: jest.fn(async () => true),
}));

beforeEach(() => {
  jest.clearAllMocks();
  const Strings = { ERROR_OCCURRED: { en: 'Error Occurred', hi: 'गड़बड़ी हुई' } };
  stateStore.dispatch(updateState({ language: 'hi', Strings: Strings as never }));
});

test.each([
  [[], 'गड़बड़ी हुई'],
  [['Price is missing'], 'गड़बड़ी हुई: Price is missing'],
  [['Copied', false], 'Copied'],
  [['', false], ''],
] as [[string?, boolean?], string][])('errorToast(%j) shows "%s"', (told, text) => {
  errorToast(...told);
  expect(showToast).toHaveBeenCalledWith(text);
});

test.each([
  ['https://shop.example/a', 'a page'],
  ['TEL:02012345678', 'a page'],
  ['kirovo-partner-staging://orders', 'a screen of the app'],
  ['sms:123', 'nothing'], // no app for it on this phone
  ['file:///data/secrets', 'nothing'],
  ['intent://scan/#Intent;end', 'nothing'],
  ['javascript:alert(1)', 'nothing'],
  ['', 'nothing'],
])('%s opens %s', async (url, opened) => {
  await openUrl(url);
  const wasTold = jest.mocked(showToast).mock.calls.length > 0;
  expect(wasTold).toBe(opened === 'nothing');
  expect(jest.mocked(openAppLink).mock.calls.length > 0).toBe(opened === 'a screen of the app');
  if (!url.startsWith('sms:')) expect(jest.mocked(openLink).mock.calls.length > 0).toBe(opened === 'a page');
});
