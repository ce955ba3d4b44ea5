import { act, renderHook } from '@testing-library/react-native';
import { Contact, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { Provider } from 'react-redux';
import { errorToast } from '@/core/helpers/errorToast';
import { createStore } from '@/core/state/store';
import { usePhoneContacts } from './usePhoneContacts';

jest.mock('@/core/helpers/errorToast');

const GRANTED = { granted: true, canAskAgain: true };
const DENIED = { granted: false, canAskAgain: true };
const FOR_GOOD = { granted: false, canAskAgain: false };
const READY = { kind: 'ready', contacts: [{ id: '7', name: 'Asha ', phoneNumber: '9876543210' }] };

const question = requestPermissionsAsync as jest.Mock;
const permission = getPermissionsAsync as jest.Mock;
const reading = Contact.getAllDetails as jest.Mock;
const listeners = new Set<(state: AppStateStatus) => void>();
const settle = () => act(() => new Promise(process.nextTick));

async function returnToFront() {
  await act(async () => {
    for (const listener of listeners) listener('active');
  });
  await settle();
}

async function open() {
  const store = createStore({});
  const hook = renderHook(usePhoneContacts, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await settle();
  return hook;
}

beforeEach(() => {
  jest.clearAllMocks();
  reading.mockResolvedValue([{ givenName: 'Asha', phones: [{ id: '7', number: '+91 98765 43210' }] }]);
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
});

test('refused, then allowed: the contacts are read once, though the question brings the app back to the front', async () => {
  question.mockResolvedValueOnce(DENIED);
  const { result } = await open();
  expect(result.current.book).toEqual({ kind: 'denied', permission: 'denied' });

  let answer = (_: object) => {};
  question.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  permission.mockResolvedValue(GRANTED);
  await act(async () => void result.current.turnOn());
  await returnToFront();
  answer(GRANTED);
  await settle();
  expect(result.current.book).toEqual(READY);
  expect(reading).toHaveBeenCalledTimes(1);
});

test('refused for good: the settings open, and the return from them reads without asking', async () => {
  question.mockResolvedValueOnce(FOR_GOOD);
  const { result } = await open();
  await act(() => result.current.turnOn());
  expect(Linking.openSettings).toHaveBeenCalledTimes(1);

  permission.mockResolvedValueOnce(FOR_GOOD).mockRejectedValueOnce(new Error('Busy'));
  await returnToFront();
  await returnToFront();
  expect(result.current.book).toEqual({ kind: 'denied', permission: 'never ask again' });

  permission.mockResolvedValueOnce(GRANTED);
  await returnToFront();
  expect(result.current.book).toEqual(READY);
  expect(question).toHaveBeenCalledTimes(1);
  expect(listeners.size).toBe(0);
  expect(errorToast).not.toHaveBeenCalled();
});

test.each([
  ['question', question],
  ['reading', reading],
])('a failed %s ends the loading with the bare toast', async (_, step) => {
  question.mockResolvedValue(GRANTED);
  step.mockRejectedValueOnce(new Error('The phone is busy'));
  const { result } = await open();
  expect(result.current.book).toEqual({ kind: 'failed' });
  expect(jest.mocked(errorToast).mock.calls).toEqual([[]]);
});
