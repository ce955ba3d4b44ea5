import { act, screen, userEvent } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { Config } from '@/core/config';
import { openUrl } from '@/core/helpers/openUrl';
import { trackTap } from '@/core/services/trackTap';
import { renderInApp } from '@/ui/testing';
import { UpdateDialog } from './UpdateDialog';

jest.mock('@/core/helpers/openUrl');
jest.mock('@/core/services/trackTap');

beforeEach(() => jest.clearAllMocks());

test.each([
  ['NONMANDATORY', 'LATER', { isDismissed: true, reported: ['App Update Later'] }],
  ['NONMANDATORY', 'UPDATE APP', { isDismissed: true, reported: ['App Update Now'] }],
  ['NONMANDATORY', 'the back button', { isDismissed: true, reported: [] }],
  ['MANDATORY', 'UPDATE APP', { isDismissed: false, reported: ['App Update Now'] }],
  ['MANDATORY', 'the back button', { isDismissed: false, reported: [] }],
] as const)('a %s update after %s: %j', async (updateType, name, { isDismissed, reported }) => {
  const onDismiss = jest.fn();
  renderInApp(<UpdateDialog update={{ latestVersion: 99, updateType }} onDismiss={onDismiss} />);
  if (name === 'the back button') act(screen.UNSAFE_getByType(Modal).props.onRequestClose);
  else await userEvent.press(screen.getByRole('button', { name }));

  expect(onDismiss).toHaveBeenCalledTimes(isDismissed ? 1 : 0);
  expect(jest.mocked(openUrl).mock.calls.flat()).toEqual(name === 'UPDATE APP' ? [Config.APP_STORE_URL] : []);
  expect(jest.mocked(trackTap).mock.calls.flat()).toEqual(
    reported.map((button) => ({ button, screen: 'Initial App Launch' })),
  );
});
