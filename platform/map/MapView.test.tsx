import * as library from '@maplibre/maplibre-react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState } from 'react-native';
import { permissions } from '@/platform/permissions';
import { answerPermissionRequests } from '@/testing/device/permissions';
import { MapView } from './MapView';
import { Marker } from './Marker';
import type { MapViewHandle, Region } from './types';

const { camera } = library as unknown as { camera: { easeTo: jest.Mock } };
const riyadh: Region = { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.05, longitudeDelta: 0.1 };
const move = (center: [number, number], userInteraction: boolean) => {
  for (const event of ['regionWillChange', 'regionDidChange']) {
    fireEvent(screen.getByTestId('map'), event, { nativeEvent: { center, zoom: 12, userInteraction } });
  }
};

test('reports whether the user moved the map, and follows only regions that it has not reported itself', () => {
  const ref = createRef<MapViewHandle>();
  const onStart = jest.fn();
  const onComplete = jest.fn();
  const view = (region: Region) => (
    <MapView
      ref={ref}
      accessibilityLabel="area"
      initialRegion={riyadh}
      region={region}
      onRegionChangeStart={onStart}
      onRegionChangeComplete={onComplete}
    />
  );
  render(view(riyadh));
  expect(screen.queryByTestId('map')).toBeNull();
  fireEvent(screen.getByLabelText('area'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 800 } },
  });
  expect(screen.getByTestId('map-camera').props.initialViewState.center).toEqual([46.7, 24.7]);

  act(() => ref.current?.animateToRegion(riyadh, 300));
  expect(camera.easeTo).not.toHaveBeenCalled();
  move([46.7, 24.7], false);
  expect(camera.easeTo).toHaveBeenCalledWith(expect.objectContaining({ duration: 300 }));
  expect(onStart).not.toHaveBeenCalled();
  expect(onComplete).not.toHaveBeenCalled();
  camera.easeTo.mockClear();

  // Neither the app nor the user waits until all map tiles have loaded.
  move([46.8, 24.8], false);
  expect(onComplete).toHaveBeenLastCalledWith(expect.objectContaining({ latitude: 24.8 }), {
    isGesture: false,
  });
  move([46.9, 24.9], true);
  expect(onStart).toHaveBeenLastCalledWith(expect.anything(), { isGesture: true });
  expect(onComplete).toHaveBeenLastCalledWith(expect.objectContaining({ latitude: 24.9 }), {
    isGesture: true,
  });
  const reported = onComplete.mock.lastCall[0];
  fireEvent(screen.getByTestId('map'), 'didFinishLoadingMap');
  expect(camera.easeTo).not.toHaveBeenCalled();
  move([47.1, 24.9], false);
  expect(onComplete).toHaveBeenLastCalledWith(expect.anything(), { isGesture: false });

  screen.rerender(view({ ...onComplete.mock.lastCall[0] }));
  expect(camera.easeTo).not.toHaveBeenCalled();
  screen.rerender(view({ ...reported, latitude: 21.5, longitude: 39.2 }));
  expect(camera.easeTo).toHaveBeenCalledWith(expect.objectContaining({ center: [39.2, 21.5] }));
});

test('a tap presses the topmost marker, even if the library reports a tap on another marker', () => {
  const onPressed = jest.fn();
  const marker = (name: string, zIndex: number, coordinate = riyadh) => (
    <Marker coordinate={coordinate} zIndex={zIndex} onPress={() => onPressed(name)} accessibilityLabel={name}>
      {null}
    </Marker>
  );
  render(
    <MapView accessibilityLabel="area" initialRegion={riyadh} onPress={() => onPressed('ground')}>
      {marker('under', 2)}
      {marker('top', 4)}
      {marker('beside', 4, { ...riyadh, longitude: 46.75 })}
    </MapView>,
  );
  const measure = (name: string, width: number, height: number) =>
    fireEvent(screen.getByLabelText(name), 'layout', { nativeEvent: { layout: { width, height } } });
  measure('area', 400, 800);
  for (const name of ['under', 'top', 'beside']) measure(name, 60, 30);
  move([46.7, 24.7], false);

  const tap = (target: ReturnType<typeof screen.getByTestId>, latitude: number) =>
    fireEvent(target, 'press', { nativeEvent: { lngLat: [46.7, latitude] }, stopPropagation() {} });
  const [under] = screen.getAllByTestId('map-marker').slice(-3);
  // Tap slightly north of the coordinate, because a marker is above its coordinate.
  if (under) tap(under, 24.701);
  tap(screen.getByTestId('map'), 24.701);
  tap(screen.getByTestId('map'), 24.69);
  expect(onPressed.mock.calls.flat()).toEqual(['top', 'top', 'ground']);
});

test('shows the position of the user once the permission is granted', async () => {
  answerPermissionRequests({ ACCESS_FINE_LOCATION: true, ACCESS_COARSE_LOCATION: true });
  render(<MapView accessibilityLabel="area" initialRegion={riyadh} showsUserLocation />);
  fireEvent(screen.getByLabelText('area'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 800 } },
  });
  const [, onReturn] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  await act(async () => onReturn?.('active'));
  expect(screen.queryByTestId('map-own-position')).toBeNull();
  await permissions.request('android.permission.ACCESS_FINE_LOCATION');
  onReturn?.('active');
  expect(await screen.findByTestId('map-own-position')).toBeOnTheScreen();
});
