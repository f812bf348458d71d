import { act } from '@testing-library/react-native';
import { useState } from 'react';
import type { MapRegion } from '@/app/core/config';
import { createRegionAround } from '@/app/core/helpers';
import { waitForPaint } from '@/app/core/idle';
import { getCurrentLocation } from '@/app/core/position';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { tap } from '@/testing/userActions';
import { LocationInput } from './LocationInput';
import { useLocationInputValue } from './useLocationInputValue';

jest.mock('@/app/core/position', () => ({ getCurrentLocation: jest.fn() }));

const chosen = createRegionAround({ lat: 24.8, lng: 46.7 }, 0.04);
let change = (_: MapRegion | null) => {};
const onChange = jest.fn();

function Page() {
  const [value, setValue] = useState<MapRegion | null>(createRegionAround({ lat: 24.7, lng: 46.7 }, 0.04));
  change = setValue;
  return value && <LocationInput value={value} onChange={onChange} />;
}

test.each([
  ['shows the position of the device', () => {}, 1],
  ['ignores a late position if another place was chosen meanwhile', () => change(chosen), 0],
  ['ignores a late position if the map was closed meanwhile', () => change(null), 0],
])('the "my location" button %s', async (_, changeMeanwhile, callCount) => {
  onChange.mockReset();
  let resolvePosition = (_place: object) => {};
  jest
    .mocked(getCurrentLocation)
    .mockReturnValue(new Promise((resolve) => (resolvePosition = resolve)) as never);
  await renderWithProviders(<Page />);
  await tap('my_location');
  await act(async () => changeMeanwhile());
  await act(async () => resolvePosition({ lat: 24.6, lng: 46.5 }));
  expect(onChange).toHaveBeenCalledTimes(callCount);
});

test('a press on a button chooses the place where the map stops, not a place that the map passes', async () => {
  let location: ReturnType<typeof useLocationInputValue> | undefined;
  function Screen() {
    location = useLocationInputValue();
    return null;
  }
  await renderWithProviders(<Screen />);
  location?.input.onMove(createRegionAround({ lat: 24.75, lng: 46.7 }, 0.04));
  const settledRegion = location?.getSettledRegion();
  await act(waitForPaint);
  await act(async () => location?.input.onChange(chosen));
  expect(await settledRegion).toBe(chosen);
  expect(location?.region).toBe(chosen);
});
