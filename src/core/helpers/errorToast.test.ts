import { updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { showToast } from '@/platform/toast';
import { errorToast } from './errorToast';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

test.each([
  [[], 'गड़बड़ी हुई'],
  [['Price is missing'], 'गड़बड़ी हुई: Price is missing'],
  [['Copied', false], 'Copied'],
  [['', false], ''],
] as [[string?, boolean?], string][])('errorToast(%j) shows "%s"', (parts, text) => {
  const Strings = { ERROR_OCCURRED: { en: 'Error Occurred', hi: 'गड़बड़ी हुई' } };
  stateStore.dispatch(updateState({ language: 'hi', Strings: Strings as never }));
  errorToast(...parts);
  expect(showToast).toHaveBeenLastCalledWith(text);
});
