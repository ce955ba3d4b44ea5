import { act, fireEvent, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { chatPage, showMessage } from '@/core/services/supportChat';
import { WebPage } from '@/platform/WebPage';
import { AppWebPage } from './AppWebPage';
import { renderInApp } from './testing';
import { useIsInFront } from './useIsInFront';

jest.mock('@/platform/WebPage', () => ({ WebPage: () => null }));
jest.mock('./useIsInFront', () => ({ useIsInFront: jest.fn(() => true) }));

const page = () => screen.UNSAFE_queryByType(WebPage);
const isWaiting = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;

test("a server's error page gives way to the error block, and RETRY loads the page anew", async () => {
  renderInApp(<AppWebPage url="https://shop.example/terms" title="Terms" />);
  const { onFail, onLoad } = screen.UNSAFE_getByType(WebPage).props;
  await act(async () => {
    onFail();
    onLoad();
  });
  expect(page()).toBeNull();

  fireEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  expect(isWaiting()).toBe(true);
  act(() => page()?.props.onLoad());
  expect(isWaiting()).toBe(false);
});

test.each([
  [true, false],
  [false, true],
])('on a covered screen, a page with autoplays %p stays: %p', (autoplays, stays) => {
  jest.mocked(useIsInFront).mockReturnValue(false);
  renderInApp(<AppWebPage url="https://video.example/1" title="Help" autoplays={autoplays} />);
  expect(page() !== null).toBe(stays);
});

test('a video doesn’t go on talking under the support chat', () => {
  jest.mocked(useIsInFront).mockReturnValue(true);
  renderInApp(<AppWebPage url="https://video.example/1" title="Help" autoplays />);
  act(showMessage);
  expect(page()).toBeNull();
  act(chatPage.close);
  expect(page()).not.toBeNull();
});
