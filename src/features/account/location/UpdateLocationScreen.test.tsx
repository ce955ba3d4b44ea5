import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as deliveryApi from '@/core/api/deliveryApi';
import { NO_ANSWER } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { Config } from '@/core/config';
import { findPosition, mayFindPosition, type Position } from '@/platform/position';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { ShopAddressScreen } from './ShopAddressScreen';
import { UpdateLocationScreen } from './UpdateLocationScreen';

jest.mock('@/ui/AppHeader', () => ({ AppHeader: () => null }));
jest.mock('@/platform/position');
jest.mock('@/platform/toast');
jest.mock('@/core/api/deliveryApi');
jest.useFakeTimers();

const placed: Profile = { code: 7, latitude: 18.5, longitude: 73.8, address: 'Paud Road' };
const unplaced: Profile = { code: 7, latitude: 0, longitude: 0, address: 'Paud Road' };
const CAMP = { latitude: 18.52, longitude: 73.88 };
const AT_CAMP: Position = { kind: 'found', point: CAMP };

const answer = <Data,>(data: Data) => ({ ok: true as const, status: 200, data });
const addressIs = (formatted_address: string) => answer({ results: [{ formatted_address }] });
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const after = <Value,>(milliseconds: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(() => resolve(value), milliseconds));
const geocoder = jest.mocked(deliveryApi.getGeoAddress);

function phoneAnswers(position: Position, afterMs = 0) {
  jest.mocked(mayFindPosition).mockResolvedValue(position.kind !== 'denied');
  jest.mocked(findPosition).mockImplementation(() => after(afterMs, position));
}

async function open(profile: Profile) {
  const view = renderInApp(<UpdateLocationScreen />, { main: { profile } });
  await pass(10);
  return view;
}

const map = () => screen.getByLabelText('Map');
const startMove = (isGesture: boolean) => fireEvent(map(), 'regionChangeStart', {}, { isGesture });
async function endMove(point: object, isGesture: boolean) {
  fireEvent(map(), 'regionChangeComplete', point, { isGesture });
  await pass();
}
async function move(point: object, isGesture: boolean) {
  startMove(isGesture);
  await endMove(point, isGesture);
}
const pressNext = () => fireEvent.press(screen.getByRole('button', { name: 'NEXT' }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(Config, 'MAPS_KEY', 'test');
  geocoder.mockResolvedValue(addressIs('MG Road'));
  phoneAnswers(AT_CAMP);
});

test('a stored point is moved by a hand, not by the map’s own rests or the phone’s position', async () => {
  await open(placed);
  await move(CAMP, false);
  expect(screen.getByText('Paud Road')).toBeVisible();
  await move(CAMP, true);
  expect(screen.getByText('MG Road')).toBeVisible();
  expect(geocoder.mock.calls.map(([point]) => point)).toEqual(['18.52, 73.88']);
});

test('a build without a key mounts no map, and still finds the point', async () => {
  jest.replaceProperty(Config, 'MAPS_KEY', '');
  await open(unplaced);
  expect(screen.queryByLabelText('Map')).toBeNull();
  expect(screen.getByRole('button', { name: 'NEXT' })).toBeEnabled();
});

test('NEXT waits for the latest point’s address, and asks once more when that fails', async () => {
  const { navigated } = await open(placed);
  geocoder.mockReturnValueOnce(after(900, addressIs('Too late'))).mockReturnValueOnce(after(500, NO_ANSWER));
  await move({ latitude: 1, longitude: 2 }, true);
  await move(CAMP, true);
  pressNext();
  expect(navigated).toEqual([]);

  await pass(1000);
  expect(navigated).toMatchObject([
    { payload: { name: 'ShopAddress', params: { address: 'MG Road', ...CAMP } } },
  ]);
  expect(screen.queryByText('Too late')).toBeNull();
  expect(showToast).not.toHaveBeenCalled();
});

test('NEXT waits until a map that glides on after a flick has come to rest', async () => {
  const { navigated } = await open(placed);
  geocoder.mockReturnValueOnce(after(500, addressIs('The place before')));
  await move({ latitude: 1, longitude: 2 }, true);
  startMove(true);
  pressNext();
  await pass(1000);
  expect(navigated).toEqual([]);
  await endMove(CAMP, true);
  expect(navigated).toMatchObject([{ payload: { params: { address: 'MG Road', ...CAMP } } }]);
});

test('a slow position does not overrule the place that was picked meanwhile', async () => {
  phoneAnswers(AT_CAMP, 5000);
  const predictions = [{ place_id: 'baner', structured_formatting: { main_text: 'Baner' } }];
  const result = { formatted_address: 'Baner Road', geometry: { location: { lat: 18.55, lng: 73.78 } } };
  jest.mocked(deliveryApi.placesAutoComplete).mockResolvedValue(answer({ predictions }));
  jest.mocked(deliveryApi.placeDetails).mockResolvedValue(answer({ result }));
  await open(unplaced);
  fireEvent.changeText(screen.getByPlaceholderText(/^Type Landmark/), 'ban');
  await pass(300);
  fireEvent.press(screen.getByRole('button', { name: 'Baner' }));
  await pass(6000);
  expect(screen.getByText('Baner Road')).toBeVisible();
});

test('a position that is not found is told, and can be asked for again', async () => {
  phoneAnswers({ kind: 'failed' });
  await open(unplaced);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: /Set Current Location/ })).toBeEnabled();
});

test('a permission given in the phone’s settings is noticed on the way back', async () => {
  const listen = jest.mocked(AppState.addEventListener);
  const comeBack = async () => {
    await act(async () => listen.mock.calls.at(-1)?.[1]('active'));
    await pass(10);
  };
  phoneAnswers({ kind: 'denied' });
  await open(unplaced);
  await comeBack();
  expect(screen.getByText('Access to Location Denied')).toBeVisible();
  expect(findPosition).toHaveBeenCalledTimes(1);

  phoneAnswers(AT_CAMP);
  await comeBack();
  expect(screen.getByText('MG Road')).toBeVisible();
});

test('the address form, opened without a point, makes way for the map', () => {
  const { navigated } = renderInApp(<ShopAddressScreen />, { main: { profile: placed } });
  expect(navigated).toMatchObject([{ type: 'REPLACE', payload: { name: 'UpdateLocation' } }]);
});
