import { screen, userEvent } from '@testing-library/react-native';
import { AppText } from './AppText';
import { lazyScreen } from './lazyScreen';
import { renderInApp } from './testing';

const BackOnline = () => <AppText>{'Back online'}</AppText>;

test('a screen whose code got lost on its way comes on a retry, also for a delisted shop', async () => {
  const lost = Object.assign(new Error('the line broke off'), { name: 'AsyncRequireError' });
  const load = jest.fn().mockRejectedValueOnce(lost);
  load.mockResolvedValue({ BackOnline });
  const Screen = lazyScreen(load, 'BackOnline');

  renderInApp(<Screen />, { main: { profile: { code: 7, isDelistedStore: true } } });
  await userEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  expect(await screen.findByText('Back online')).toBeVisible();
});
