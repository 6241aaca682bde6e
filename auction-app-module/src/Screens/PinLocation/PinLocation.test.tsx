import { act, fireEvent, screen } from '@testing-library/react-native';
import * as location from 'expo-location';
import { held } from '../../../test/fakeBackOffice';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { ConfigManager } from '../../Config/ConfigManager';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { type Coordinate, useParams } from '../../Navigation/params';
import { PinLocationScreen } from '.';

jest.mock('expo-location');
jest.mock('../../Navigation/navigateUsingHook');
jest.mock('../../Navigation/params');
jest.mock('react-native-maps', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: View, Marker: View };
});

const phone = jest.mocked(location);
const [device, touched, earlier] = [24, 25, 26].map(latitude => ({ latitude, longitude: 55 }));
const at = { nativeEvent: { coordinate: touched } };

let allow: () => Promise<void>;

async function openMap({
  selectedValues = [] as Coordinate[],
  granted = true,
  canAskAgain = false,
  key = 'KEY',
} = {}) {
  ConfigManager.configure({ settings: { google_maps_api_key: key } });
  jest.mocked(useParams).mockReturnValue({ selectedValues } as never);
  phone.getForegroundPermissionsAsync.mockResolvedValue({ granted, canAskAgain } as never);
  const question = held<never>();
  phone.requestForegroundPermissionsAsync.mockReturnValue(question.answer);
  let isAllowed = granted;
  allow = () =>
    act(async () => {
      isAllowed = true;
      question.release({ granted: true } as never);
    });
  const position = held<never>();
  phone.getCurrentPositionAsync.mockImplementation(() =>
    isAllowed ? position.answer : Promise.reject(new Error('Refused')),
  );
  renderInAuctions(<PinLocationScreen />);
  if (key) await screen.findByTestId('pin-map');
  if (granted) await screen.findByTestId('pin-my-location');
  return () => act(async () => position.release({ coords: device } as never));
}

function handedBack() {
  fireEvent.press(screen.getByText('Done'));
  return jest.mocked(navigateUsingHook).mock.lastCall![2];
}

const tap = () => fireEvent(screen.getByTestId('pin-map'), 'press', at);
/** Pans or zooms the map, or lifts the marker. */
const touch = () => fireEvent(screen.getByTestId('pin-marker'), 'touchStart');
const lift = () => fireEvent(screen.getByTestId('pin-marker'), 'dragStart');
const drop = () => fireEvent(screen.getByTestId('pin-marker'), 'dragEnd', at);
const locate = () => fireEvent.press(screen.getByTestId('pin-my-location'));

it.each([
  ['nothing', [], [], device],
  ['a tap', [], [tap], touched],
  ['a drag', [], [touch, drop], touched],
  ['a look around', [], [touch], undefined],
  ['a tap and the button', [], [tap, locate], device],
  ['the button and a tap', [earlier!], [locate, tap], touched],
  ['the button and a look around', [], [locate, touch], device],
  ['the button, while the marker is being dragged', [earlier!], [locate, touch, lift], earlier],
  ['nothing, with an earlier point', [earlier!], [], earlier],
])('a position that comes after %s', async (_, selectedValues, moves, coordinate) => {
  const findDevice = await openMap({ selectedValues });
  for (const move of moves) move();
  await findDevice();
  expect(handedBack()).toEqual({ locationCoOrdinates: { coordinate } });
});

it.each([
  ['goes to the device', [], device],
  ['stays where it was put meanwhile', [tap], touched],
])('once the user has allowed it, the pin %s', async (_, moves, coordinate) => {
  const findDevice = await openMap({ granted: false, canAskAgain: true });
  for (const move of moves) move();
  await allow();
  await findDevice();
  expect(handedBack()).toEqual({ locationCoOrdinates: { coordinate } });
});

it('hands no point back that nobody has chosen', async () => {
  await openMap({ granted: false });
  expect(screen.queryByTestId('pin-my-location')).toBeNull();
  expect(handedBack()).toEqual({ locationCoOrdinates: {} });
});

it('draws no map on an Android phone without a key, and still finds the device', async () => {
  const findDevice = await openMap({ key: '' });
  await findDevice();
  expect(screen.queryByTestId('pin-map')).toBeNull();
  expect(handedBack()).toEqual({ locationCoOrdinates: { coordinate: device } });
});
