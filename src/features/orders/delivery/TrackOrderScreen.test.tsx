import { act, screen, userEvent } from '@testing-library/react-native';
import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { renderInApp } from '@/ui/testing';
import { TrackOrderScreen } from './TrackOrderScreen';

jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('@/platform/connectivity', () => ({ isOnline: async () => true }));

test('a tracking page that could not be loaded says so, and is loaded again', async () => {
  renderInApp(<TrackOrderScreen />, { params: { trackUrl: 'https://partner.example/7' } });
  const page = () => jest.mocked(WebPage).mock.lastCall?.[0] as WebPageProps;
  expect(page().url).toBe('https://partner.example/7');

  await act(async () => page().onFail?.());
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
  jest.mocked(WebPage).mockClear();
  await userEvent.press(screen.getByRole('button', { name: 'RETRY' }));
  expect(page().url).toBe('https://partner.example/7');
  expect(screen.queryByText('Something went wrong!')).toBeNull();
});
