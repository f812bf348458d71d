import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { strings } from '@/app/texts';
import { storage } from '@/platform/storage';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { AppraisalFormFirstScreen } from './AppraisalFormFirstScreen';
import { AppraisalFormFourthScreen } from './AppraisalFormFourthScreen';
import { forgetSteps, placeKey, propertyKey, requesterKey } from './steps';
import { writeRequest } from './writeRequest';

jest.mock('@/platform/documents', () => ({
  pickDocument: async () => ({ path: 'file:///deed.pdf', name: 'deed.pdf', mime: 'application/pdf' }),
}));
jest.mock('@/app/core/upload/useUploadFile', () => ({
  useUploadFile: () => ({ upload: async () => 'deed.pdf' }),
}));

const requester = {
  name: 'سارة',
  phone: '0512345678',
  email: 'sara@example.com',
  address: 'الرياض',
  purpose: 'BUYING',
  purposeText: '',
} as const;

const land = {
  type: 'LAND',
  usage: 'RESIDENTIAL',
  description: '',
  directedTo: 'البنك',
  area: '600',
} as const;

test('a page whose record the device does not take stays, and says so', async () => {
  const { opened } = await draw(<AppraisalFormFirstScreen />, {
    as: 'seeker',
    route: 'AppraisalFormFirstScreen',
  });
  const fields = {
    name: requester.name,
    phone: requester.phone,
    hint_email: requester.email,
    appraisal_requester_location: requester.address,
  } as const;
  for (const [field, text] of Object.entries(fields)) {
    fireEvent.changeText(screen.getByLabelText(`${strings(field as keyof typeof fields)} *`), text);
  }
  const full = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('The device is full'));
  await tap('next');
  await screen.findByText(strings('error_something_wrong'));
  expect(opened).toEqual([]);

  full.mockRestore();
  await tap('next');
  await waitFor(() => expect(opened).toEqual([{ name: 'AppraisalFormSecondScreen' }]));
  expect(await getFromStorage(requesterKey)).toEqual(requester);
});

test('an appraisal is sent as its own pages left it, whatever the next one has kept since', async () => {
  const region = { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.04, longitudeDelta: 0.04 };
  await setInStorage(requesterKey, requester);
  await setInStorage(propertyKey, { ...land, age: '' });
  await setInStorage(placeKey, { location: region, cityId: 21, districtId: 5 });
  const route = 'AppraisalFormFourthScreen';
  await draw(<AppraisalFormFourthScreen />, { as: 'seeker', route });
  await setInStorage(requesterKey, { ...requester, name: 'هدى' });

  fireEvent.press(
    screen.getByRole('button', { name: new RegExp(strings('ejar_contract_attach_deed_image')) }),
  );
  fireEvent.press(await screen.findByText('PDF'));
  await screen.findByText('deed.pdf');
  await tap('next');
  await waitFor(async () => {
    const [sent] = await server.requests('Requests.newAppraisal');
    expect(JSON.stringify(sent)).toContain(requester.name);
  });
});

test.each([
  ['AppraisalFormSecondScreen', requester],
  ['MapScreen', null],
] as const)('of a sent appraisal nothing is kept, but for the next one on %s', async (route, left) => {
  await draw(<AppraisalFormFirstScreen />, { as: 'seeker', route });
  await setInStorage(requesterKey, requester);
  await forgetSteps();
  expect(await getFromStorage(requesterKey)).toEqual(left);
});

test.each([
  ['12', { property_age: 12 }],
  ['old', {}],
])('land whose age was typed as "%s" before is asked about without anything empty', (age, known) => {
  const location = { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.04, longitudeDelta: 0.04 };
  const request = writeRequest(requester, { ...land, age }, { location, cityId: 21, districtId: 5 });
  expect(JSON.parse(JSON.stringify(request))).toEqual({
    requester_full_name: requester.name,
    requester_phone: requester.phone,
    requester_email: requester.email,
    requester_address: requester.address,
    purpose: 'BUYING',
    property_type: 'LAND',
    directed_to: 'البنك',
    property_area: 600,
    property_use: 'RESIDENTIAL',
    property_location: { lat: 24.7, lng: 46.7 },
    city_id: 21,
    district_id: 5,
    ...known,
  });
});
