/*
 * Tests the location widgets and the cloud requests through the folder's index. Components run
 * against a real store with the app's reducers, while the native shell and fetch are replaced by
 * doubles. Most checks therefore look at what ends up in the store or on the screen, not at calls
 * between the modules.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { SnackbarProvider } from 'notistack';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { languageReducer } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch } from '@/core/store';
import { createCommandLayer } from '@/core/store/commands';
import { createRootReducer } from '@/core/store/createRootReducer';
import {
  selectDeviceLocationSetting,
  selectGeolocation,
  selectPostalCode,
  setDeviceLocationSetting,
  setGeolocation,
} from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { renderInKit } from '@/testing/renderInKit';
import {
  DeviceLocationSwitch,
  fetchPostalCodeAudiences,
  fetchPostalCodeCoordinates,
  fetchVaccineLocation,
  fetchVaccineLocations,
  PostalCodeDialog,
  useGeoLocation,
} from '.';

const fetched = vi.fn<typeof fetch>();

beforeEach(() => {
  localStorage.clear();
  runtimeConfig.settings.CLOUD_API_ENDPOINT = 'https://cloud.test';
  // Builds a new Response for each call, because a response body can be read only once. Tests
  // override it with the Once variants.
  fetched.mockReset().mockImplementation(async () => Response.json({ audiences: ['everyone'] }));
  vi.stubGlobal('fetch', fetched);
});
// Tests that never start the native shell have nothing to remove, hence the optional call.
afterEach(() => globalThis.nativeShell?.remove());

/**
 * Renders the element with a fresh store and returns that store for checks. The reducer wrapper
 * and the middleware must come from the same createCommandLayer call, and useGeoLocation needs the
 * SnackbarProvider.
 */
function show(element: ReactNode) {
  const { collectCommands, runCommands } = createCommandLayer();
  const store = createStore(
    collectCommands(createRootReducer({ language: languageReducer, omv: covidAppReducer })),
    applyMiddleware(runCommands),
  );
  renderInKit(
    <Provider store={store}>
      <SnackbarProvider>{element}</SnackbarProvider>
    </Provider>,
  );
  return store;
}

test('DeviceLocationSwitch stores the position, and deletes it when turned off', async () => {
  playNativeShell();
  const store = show(<DeviceLocationSwitch />);
  const row = screen.getByRole('switch', { name: 'Use my location', checked: false });
  fireEvent.click(row);
  // This click arrives while the first request is still running and must change nothing.
  fireEvent.click(row);
  await screen.findByText('Your device location is turned on.');
  // The stored position also has a timestamp, which toMatchObject leaves out of the comparison.
  expect(selectGeolocation(store.getState())).toMatchObject({ latitude: 49.2, longitude: -122.9 });

  fireEvent.click(screen.getByRole('switch', { checked: true }));
  await screen.findByText('Your device location is turned off.');
  expect(selectGeolocation(store.getState())).toBeNull();
});

/**
 * Requests the position silently through its own useGeoLocation. The text changes to "Done" once
 * the promise settles, which gives a test something to wait for.
 */
function RefreshButton() {
  const [requestLocation] = useGeoLocation(useAppDispatch());
  const [state, setState] = useState('Refresh');
  return (
    <button type="button" onClick={() => requestLocation(true).then(() => setState('Done'))}>
      {state}
    </button>
  );
}

test('a position that arrives after the switch was turned off is not stored', async () => {
  // Receives the resolver of the promise below, so that the test decides when the position
  // arrives. A promise executor runs synchronously, so it is set before the shell is started.
  let find = (_position: unknown) => {};
  const found = new Promise((resolve) => {
    find = resolve;
  });
  playNativeShell({ answers: { 'Geolocation.getCurrentPosition': found } });
  // Each component has its own isRequesting, so the refresh does not make the switch ignore
  // clicks. Both share one store, which is how the refresh learns that the switch was turned off.
  const store = show([<RefreshButton key="button" />, <DeviceLocationSwitch key="switch" />]);
  // Starting with a stored position makes the final null meaningful: the old one was deleted and
  // the late one was not written.
  store.dispatch(setGeolocation({ latitude: 1, longitude: 2, timestamp: 3 }));
  act(() => void store.dispatch(setDeviceLocationSetting(true)));
  fireEvent.click(screen.getByText('Refresh'));
  fireEvent.click(screen.getByRole('switch', { checked: true }));

  // By now the switch is off, so requestLocation should return before it dispatches anything.
  find({ coords: { latitude: 49.2, longitude: -122.9 }, timestamp: 4 });
  // "Done" appears only after requestLocation has finished, so the checks below cannot run too
  // early.
  await screen.findByText('Done');
  expect(selectGeolocation(store.getState())).toBeNull();
  screen.getByRole('switch', { checked: false });
});

test('DeviceLocationSwitch explains how to allow access after a refusal', async () => {
  playNativeShell({ failures: { 'Geolocation.getCurrentPosition': 'denied' } });
  const store = show(<DeviceLocationSwitch />);
  fireEvent.click(screen.getByRole('switch'));
  await screen.findByText('You have location access blocked');
  expect(selectDeviceLocationSetting(store.getState())).toBe(false);

  fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  // The snackbar may leave with a transition, so its absence has to be awaited.
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
});

// The first three rows match with no separator, a hyphen or a space. The others fail on a dot, on
// two spaces and on a seventh character, so nothing is stored.
test.each([
  ['d1f2q3', 'D1F 2Q3'],
  ['D1F-2Q3', 'D1F 2Q3'],
  ['  d1f 2q3 ', 'D1F 2Q3'],
  ['D1F.2Q3', null],
  ['D1F  2Q3', null],
  ['D1F 2Q34', null],
])('the typed postal code %j is stored as %j', (typed, stored) => {
  const close = vi.fn();
  const store = show(<PostalCodeDialog open onClose={close} />);
  const input = screen.getByLabelText('Add postal code');
  fireEvent.change(input, { target: { value: typed } });
  fireEvent.blur(input);
  // Leaving the field makes the error visible, so "Invalid" has to show for exactly the rows that
  // store null.
  expect(screen.queryByText('Invalid') === null).toBe(stored !== null);

  // For an invalid code the button is disabled and the click has no effect.
  fireEvent.click(screen.getByRole('button', { name: 'Add' }));
  expect(selectPostalCode(store.getState())).toBe(stored);
  expect(close).toHaveBeenCalledTimes(stored ? 1 : 0);
  if (!stored) return;

  // The close callback is a mock, so the dialog stays open and now shows the stored code with its
  // delete button.
  fireEvent.click(screen.getByRole('button', { name: 'Remove Postal Code' }));
  expect(selectPostalCode(store.getState())).toBeNull();
});

test.each([
  {
    path: 'postalCodeAudience?postalCode=D1F%202Q3',
    call: () => fetchPostalCodeAudiences('D1F 2Q3'),
    reply: { audiences: ['geo:hruid:501'] },
    result: ['geo:hruid:501'],
    notFound: [],
  },
  {
    path: 'postalCodeCoordinates?postalCode=D1F%202Q3',
    call: () => fetchPostalCodeCoordinates('D1F 2Q3'),
    reply: { coordinates: { latitude: 1, longitude: 2 } },
    result: { latitude: 1, longitude: 2 },
    notFound: {},
  },
  {
    path: 'vaccine/locations',
    call: fetchVaccineLocations,
    reply: { resourceType: 'Bundle' },
    result: { resourceType: 'Bundle' },
    notFound: {},
  },
  {
    path: 'vaccine/location/a%2F..%2Fb',
    // The slashes must be encoded, or the id would spread over several path segments and ".."
    // could lead to another path.
    call: () => fetchVaccineLocation('a/../b'),
    reply: { id: 'b' },
    result: { id: 'b' },
    notFound: {},
  },
])('fetching $path returns an empty value after a 404, but rejects after a 500', async (row) => {
  fetched.mockImplementationOnce(async () => Response.json(row.reply));
  expect(await row.call()).toEqual(row.result);
  expect(fetched).toHaveBeenCalledWith(`https://cloud.test/api/v1/ombrivo/${row.path}`, {
    headers: { 'Content-Type': 'application/json' },
    signal: expect.any(AbortSignal),
  });

  fetched.mockImplementationOnce(async () => new Response('', { status: 404 }));
  expect(await row.call()).toEqual(row.notFound);
  fetched.mockImplementationOnce(async () => new Response('', { status: 500 }));
  await expect(row.call()).rejects.toThrow('500');
  // This body satisfies none of the four validators, so a successful status alone is not enough.
  fetched.mockImplementationOnce(async () => Response.json({ unexpected: true }));
  await expect(row.call()).rejects.toThrow('shape');
  // Stands for a missing network: the rejection of fetch must reach the caller and not turn into
  // an empty value.
  fetched.mockRejectedValueOnce(new TypeError('offline'));
  await expect(row.call()).rejects.toThrow('offline');
});
