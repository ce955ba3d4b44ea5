import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { AppImage } from './AppImage';
import { PictureIcon } from './drawings/PictureIcon';

const shown = () => screen.UNSAFE_queryByType(Image)?.props.source;
const breakPicture = () => fireEvent(screen.UNSAFE_getByType(Image), 'error');

test.each([null, undefined, ''])('the placeholder stands for the address %p', (source) => {
  render(<AppImage source={source} placeholder="product.png" label="" />);
  expect(shown()).toBe('product.png');
});

test('a broken picture gives way to its placeholder, a broken placeholder to a drawing of the same name', () => {
  const onError = jest.fn();
  render(<AppImage source="rice.png" placeholder="product.png" label="Rice" onError={onError} />);
  expect(screen.getByLabelText('Rice')).toBeOnTheScreen();
  breakPicture();
  expect(shown()).toBe('product.png');
  breakPicture();
  expect(screen.UNSAFE_queryByType(PictureIcon)).not.toBeNull();
  expect(screen.getByRole('img', { name: 'Rice' })).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a row that is used again forgets its broken picture', () => {
  render(<AppImage source="rice.png" label="" />);
  breakPicture();
  expect(shown()).toBeUndefined();
  screen.rerender(<AppImage source="dal.png" label="" />);
  expect(shown()).toBe('dal.png');
  screen.rerender(<AppImage source="rice.png" label="" />);
  expect(shown()).toBe('rice.png');
});
