/*
 * Tests the appraisal form at three points: sending from the last step, choosing a place on the
 * third step, and converting the entered values into the server's input. The tests share one set
 * of values for a piece of land and add the age themselves. Document picker, upload, device
 * position and geocoding are mocked, so the tests control what these return and when. The sent
 * request is read back from the test server.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchGeoCode } from '@/app/api/geocode';
import { waitForPaint } from '@/app/core/idle';
import { getCurrentLocation } from '@/app/core/position';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { AppraisalFormFourthScreen } from './AppraisalFormFourthScreen';
import { AppraisalFormThirdScreen } from './AppraisalFormThirdScreen';
import { toAppraisalInput } from './toAppraisalInput';

// The picker yields a fixed PDF, and the mocked upload below resolves to the same name. This name
// must later arrive in the request as `deed_attachment`.
jest.mock('@/platform/documents', () => ({
  pickDocument: async () => ({ path: 'file:///deed.pdf', name: 'deed.pdf', mime: 'application/pdf' }),
}));
jest.mock('@/app/core/upload/useUploadFile', () => ({
  useUploadFile: () => ({ upload: async () => 'deed.pdf' }),
}));
// These two mocks have no result of their own. The test of the third screen sets their results
// before it renders.
jest.mock('@/app/core/position', () => ({ getCurrentLocation: jest.fn() }));
jest.mock('@/app/api/geocode', () => ({ fetchGeoCode: jest.fn() }));

/**
 * `purposeText` and `description` are empty, so the conversion test can check that they are left
 * out. `area` is a text, as in the form, and has to become the number 600.
 */
const land = {
  name: 'سارة',
  phone: '0512345678',
  email: 'sara@example.com',
  address: 'الرياض',
  purpose: 'BUYING',
  purposeText: '',
  type: 'LAND',
  usage: 'RESIDENTIAL',
  description: '',
  directedTo: 'البنك',
  area: '600',
  location: { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.04, longitudeDelta: 0.04 },
  cityId: 21,
  districtId: 5,
} as const;

test('sends the appraisal request with the values of all four screens', async () => {
  await renderWithProviders(<AppraisalFormFourthScreen />, {
    as: 'seeker',
    route: 'AppraisalFormFourthScreen',
    params: { request: { ...land, age: '' } },
  });
  fireEvent.press(
    screen.getByRole('button', { name: new RegExp(strings('ejar_contract_attach_deed_image')) }),
  );
  fireEvent.press(await screen.findByText('PDF'));
  await screen.findByText('deed.pdf');
  await tap('next');
  // The request arrives some time after the tap. Until then `sent` is undefined and the
  // expectation fails, which makes `waitFor` try again.
  await waitFor(async () => {
    const [sent] = await server.requests('Requests.newAppraisal');
    expect(sent?.variables).toMatchObject({
      data: { requester_full_name: land.name, property_area: 600, deed_attachment: 'deed.pdf' },
    });
  });
});

test('continues with the position of the device if it arrives while the previous place is looked up', async () => {
  const place = { geoCode: { city_id: 21, district_id: 5 } };
  // The promise executors below replace these two functions with the real `resolve` functions. The
  // test can then decide in which order the position and the lookup finish.
  let resolvePosition = (_position: object) => {};
  let resolvePreviousPlace = (_place: object) => {};
  // The first tap on the location button gets its position at once, the second one waits for
  // `resolvePosition`. The lookups go the same way: the first stays pending, and later ones return
  // `place`.
  jest
    .mocked(getCurrentLocation)
    .mockResolvedValueOnce({ lat: 24.7, lng: 46.7 } as never)
    .mockReturnValueOnce(new Promise((resolve) => (resolvePosition = resolve)) as never);
  jest
    .mocked(fetchGeoCode)
    .mockResolvedValue(place as never)
    .mockReturnValueOnce(new Promise((resolve) => (resolvePreviousPlace = resolve)) as never);
  const { opened } = await renderWithProviders(<AppraisalFormThirdScreen />, {
    as: 'seeker',
    route: 'AppraisalFormThirdScreen',
    params: { request: { ...land, age: '' } },
  });
  await tap('my_location');
  await waitFor(() => expect(fetchGeoCode).toHaveBeenCalled());
  await tap('my_location');
  // At this point the second position and the first lookup are both still pending.
  await tap('next');
  // The lookup starts when the map stands still.
  for (let frame = 0; frame < 3; frame += 1) await act(waitForPaint);
  // The new position arrives before the answer for the old place. The form must continue with 24.6
  // and 46.5 instead of 24.7 and 46.7, and must open just one screen.
  await act(async () => resolvePosition({ lat: 24.6, lng: 46.5 }));
  await act(async () => resolvePreviousPlace(place));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ request: { location: { latitude: 24.6, longitude: 46.5 } } });
});

// '12' has to become the number 12, while 'old' is no number and must leave the request without an
// age.
test.each([
  ['12', { property_age: 12 }],
  ['old', {}],
])('leaves out empty fields in a request for land whose age was entered as "%s"', (age, expectedFields) => {
  const request = toAppraisalInput({ ...land, age });
  // The JSON round trip drops keys whose value is `undefined`. It would also turn NaN into null,
  // so an age that was parsed to NaN would fail the comparison.
  expect(JSON.parse(JSON.stringify(request))).toEqual({
    requester_full_name: land.name,
    requester_phone: land.phone,
    requester_email: land.email,
    requester_address: land.address,
    purpose: 'BUYING',
    property_type: 'LAND',
    directed_to: 'البنك',
    property_area: 600,
    property_use: 'RESIDENTIAL',
    property_location: { lat: 24.7, lng: 46.7 },
    city_id: 21,
    district_id: 5,
    ...expectedFields,
  });
});
