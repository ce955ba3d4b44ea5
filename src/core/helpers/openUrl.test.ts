import { openAppLink, openLink } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { openUrl } from './openUrl';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/links', () => ({
  openLink: jest.fn(async (url: string) => !url.startsWith('sms:')),
  openAppLink: jest.fn(async () => true),
}));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://shop.example/a', 'a page'],
  ['TEL:02012345678', 'a page'],
  ['whatsapp://send?text=Namaste', 'a page'],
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
