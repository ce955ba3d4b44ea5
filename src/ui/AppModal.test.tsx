import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { KeyboardAvoidingView } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { AppModal, type AppModalProps, AppModalType } from './AppModal';
import { AppText } from './AppText';
import { renderInApp } from './testing';

const { BOTTOM_SHEET, DIALOG, DIALOG16, DIALOGPRODUCTVIEW, FULL_SCREEN } = AppModalType;
const BODY = 'What the sheet is about';

function open(props: Partial<AppModalProps>) {
  const onClose = jest.fn();
  renderInApp(<AppModal onClose={onClose} body={<AppText>{BODY}</AppText>} {...props} />);
  return onClose;
}

test.each([
  [FULL_SCREEN, 0],
  [BOTTOM_SHEET, 1],
  [DIALOG, 4],
  [DIALOG16, 0],
  [DIALOGPRODUCTVIEW, 0],
])('%s has %i areas beside its box that close it', (type, count) => {
  const onClose = open({ type });
  const areas = screen.queryAllByTestId('backdrop', { includeHiddenElements: true });
  expect(areas).toHaveLength(count);
  for (const area of areas) fireEvent(area, 'responderRelease');
  expect(onClose).toHaveBeenCalledTimes(count);
});

test('with a backdrop that ignores taps only the back button asks to close', () => {
  const onClose = open({ type: DIALOG, backdropTappable: false });
  for (const area of screen.getAllByTestId('backdrop', { includeHiddenElements: true })) {
    fireEvent(area, 'responderRelease');
  }
  expect(onClose).not.toHaveBeenCalled();
  fireEvent(screen.getByText(BODY), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the close button belongs to the heading', async () => {
  const onClose = open({ heading: 'Reject order', closeButton: true });
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  // The modal stays open until the caller hides it.
  expect(screen.getByText(BODY)).toBeOnTheScreen();
});

test('without a heading there is no close button', () => {
  open({ closeButton: true });
  expect(screen.queryByRole('button')).toBeNull();
});

test('the sheet of a delisted shop gives way to the re-activation, and is there again afterwards', async () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef();
  const store = createStore({ Strings: stringsTable, profile: { code: 7, isDelistedStore: true } });
  const sheet = <AppModal heading="Share" closeButton onClose={jest.fn()} body={<AppText>{BODY}</AppText>} />;
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Store">{() => sheet}</Stack.Screen>
          <Stack.Screen name="ActivateStore">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  // A modal covers the whole window, so it has to disappear when another screen covers its own.
  expect(screen.queryByText(BODY, { includeHiddenElements: true })).toBeNull();
  act(() => navigation.goBack());
  expect(screen.getByText(BODY)).toBeOnTheScreen();
});

test.each([
  [undefined, true],
  [false, false],
])('with keyboardAvoidingView %s it keeps clear of the keyboard: %s', (keyboardAvoidingView, isClear) => {
  open({ keyboardAvoidingView });
  expect(screen.UNSAFE_getByType(KeyboardAvoidingView).props.enabled).toBe(isClear);
});
