import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AboveKeyboard } from './AboveKeyboard';

test('nothing of a page lies behind the keyboard', async () => {
  // A window 740 high, with a status bar of 30, a header of 64 and a form of 646. The keyboard is 260 high.
  render(
    <SafeAreaInsetsContext value={{ top: 30, right: 0, bottom: 0, left: 0 }}>
      <AboveKeyboard>
        <View testID="form" />
      </AboveKeyboard>
    </SafeAreaInsetsContext>,
  );
  const layout = { x: 0, y: 64, width: 360, height: 646 };
  const endCoordinates = { screenX: 0, screenY: 480, width: 360, height: 260 };
  await act(async () => {
    fireEvent(screen.getByTestId('form'), 'layout', { nativeEvent: { layout }, persist: () => undefined });
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates });
  });
  expect(screen.toJSON()).toMatchObject({ props: { style: [{}, { paddingBottom: 260 }] } });
});
