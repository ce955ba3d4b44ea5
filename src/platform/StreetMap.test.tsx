import { fireEvent, render, screen } from '@testing-library/react-native';
import MapView from 'react-native-maps';
import { type MapRegion, StreetMap } from './StreetMap';

const mapOf = (region: MapRegion) => (
  <StreetMap source={{ key: 'test', tilesUrl: '' }} region={region} glideMs={1000} label="Map" />
);

test('a region that comes before the map is ready is glided to once it is', () => {
  const glide = jest.spyOn(MapView.prototype, 'animateToRegion');
  const street = { latitude: 18.5, longitude: 73.8, latitudeDelta: 0.0025 };
  render(mapOf({ latitude: 20, longitude: 79, latitudeDelta: 25 }));
  screen.rerender(mapOf(street));
  expect(glide).not.toHaveBeenCalled();

  fireEvent(screen.getByLabelText('Map'), 'mapReady');
  screen.rerender(mapOf(street));
  expect(glide.mock.calls).toEqual([[{ ...street, longitudeDelta: 0 }, 1000]]);
});
