import { render, screen, userEvent } from '@testing-library/react-native';
import { AppText } from './AppText';
import { lazyPart, lazyScreen } from './lazyScreen';
import { renderInApp } from './testing';

const BackOnline = () => <AppText>{'Back online'}</AppText>;

/** A `load` function that fails the first time, as if the connection was lost. */
function loadAtLast() {
  const lost = Object.assign(new Error('the line broke off'), { name: 'AsyncRequireError' });
  return jest.fn().mockRejectedValueOnce(lost).mockResolvedValue({ BackOnline });
}

test('a screen whose code got lost on its way comes on a retry, also for a delisted shop', async () => {
  const Screen = lazyScreen(loadAtLast(), 'BackOnline');

  renderInApp(<Screen />, { main: { profile: { code: 7, isDelistedStore: true } } });
  await userEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  expect(await screen.findByText('Back online')).toBeVisible();
});

test('a dialog loads when it is first shown, and comes by itself after its code got lost', async () => {
  const load = loadAtLast();
  const Dialog = lazyPart<'BackOnline', { show: boolean }>(load, 'BackOnline');
  const { rerender } = render(<Dialog show={false} />);
  expect(load).not.toHaveBeenCalled();
  rerender(<Dialog show />);
  expect(await screen.findByText('Back online')).toBeVisible();
});
