import { act } from '@testing-library/react-native';
import { useState } from 'react';
import type { MapRegion } from '@/app/core/config';
import { regionAround } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { LocationInput } from './LocationInput';

jest.mock('@/app/core/position', () => ({ getCurrentLocation: jest.fn() }));

const chosen = regionAround({ lat: 24.8, lng: 46.7 }, 0.04);
let change = (_: MapRegion | null) => {};
const onChange = jest.fn();

function Page() {
  const [value, setValue] = useState<MapRegion | null>(regionAround({ lat: 24.7, lng: 46.7 }, 0.04));
  change = setValue;
  return value && <LocationInput value={value} onChange={onChange} />;
}

test.each([
  ['the place of the device is shown', () => {}, 1],
  ['a late one does not move the place that was chosen since', () => change(chosen), 0],
  ['a late one says nothing to a page that has gone on', () => change(null), 0],
])('%s', async (_, happen, told) => {
  onChange.mockReset();
  let find = (_place: object) => {};
  jest.mocked(getCurrentLocation).mockReturnValue(new Promise((resolve) => (find = resolve)) as never);
  await draw(<Page />);
  await tap('my_location');
  await act(async () => happen());
  await act(async () => find({ lat: 24.6, lng: 46.5 }));
  expect(onChange).toHaveBeenCalledTimes(told);
});
