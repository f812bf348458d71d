import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { addImages, updateDeedDetails, updateFieldValue } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { AddRegaIDScreen } from './listing/AddRegaIDScreen';
import { AddRegaPriceScreen } from './listing/AddRegaPriceScreen';
import { RegaDeedsIDScreen } from './service/RegaDeedsIDScreen';

beforeEach(() => server.reset());

const OWNER_ID = '1044100002';
const DEED = '310000000001';
const draft = () => appStore.getState().newListing;
const fill = (field: string, value: unknown) =>
  act(() => {
    appStore.dispatch(updateFieldValue({ field, value }));
  });
const next = () => screen.getByRole('button', { name: strings('next') });

test('the license number tells who has to be named', async () => {
  await draw(<AddRegaIDScreen />, { as: 'owner', route: 'AddRegaIDScreen' });
  const shown = (license: string) => {
    fireEvent.changeText(screen.getByLabelText(`${strings('ad_license_no')} *`), license);
    const keys = ['national_id', 'commercial_registration_number'] as const;
    return {
      asked: keys.filter((key) => screen.queryByLabelText(`${strings(key)} *`)),
      isWrong: Boolean(screen.queryByText(strings('ad_license_no_error'))),
    };
  };
  expect(shown('7100000001')).toEqual({ asked: ['national_id'], isWrong: false });
  expect(shown(' 7200000001 ')).toEqual({ asked: ['commercial_registration_number'], isWrong: false });
  for (const wrong of ['7300000001', '710000001', '8100000001']) {
    expect(shown(wrong)).toEqual({ asked: [], isWrong: true });
  }
  expect(shown('')).toEqual({ asked: [], isWrong: false });
});

test('pressed twice, one licensed listing is created, and its edit page opens', async () => {
  const { opened } = await draw(<AddRegaPriceScreen />, { as: 'owner', route: 'AddRegaPriceScreen' });
  fill('licenseNumber', '7100000001');
  fill('advertiserId', OWNER_ID);
  fill('location', { lat: 24.8, lng: 46.65 });
  act(() => {
    appStore.dispatch(addImages({ imgs: [{ name: 'first.jpg' }, { localPath: 'lost' }] }));
    appStore.dispatch(updateDeedDetails({ details: { validatedDeedDetails: { rega_deed_id: '1' } } }));
  });
  const enterPrice = (price: string) => fireEvent.changeText(screen.getByLabelText(strings('price')), price);
  enterPrice('45000');
  await waitFor(() => expect(next()).toBeEnabled());
  enterPrice('');
  expect(next()).toBeDisabled();
  enterPrice('45000');
  fireEvent.press(next());
  fireEvent.press(next());
  fireEvent.press(await screen.findByText(strings('ok')));
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual(['MapScreen', 'EditListingScreen']));

  expect(await server.requests('Listing.createFromNhc')).toHaveLength(1);
  expect(opened[1]?.params).toMatchObject({
    listing: { category: 1, price: 45000, imgs: ['first.jpg'], ad_license_number: '7100000001' },
  });
});

test('a deed that the registry knows goes into the draft, any other is told of', async () => {
  const { opened } = await draw(<RegaDeedsIDScreen />, { as: 'owner', route: 'RegaDeedsIDScreen' });
  const type = (key: Parameters<typeof strings>[0], text: string) =>
    fireEvent.changeText(screen.getByLabelText(strings(key)), text);

  fireEvent.press(screen.getByText(strings('company')));
  type('poa_id', '1234567');
  fireEvent.press(screen.getByText(strings('individual')));
  type('deed_number', '31000000000');
  type('owner_id_short', OWNER_ID);
  await tap('next');
  await screen.findByText(strings('error_invalid_deed_id'));

  type('deed_number', DEED);
  fireEvent.press(next());
  await screen.findByText(strings('deed_incorrect_confirmation'));
  fireEvent.press(screen.getByText(strings('edit')));
  expect(draft().validatedDeedDetails).toBeUndefined();

  const check = { status: true, message: null, rega_contract_approver_birth_date: '1988-03-14' };
  const body = { data: { LicensingRequests: { validateLicensingRequestInfo: check } } };
  await server.fail({ match: 'validateLicensingRequestInfo', body: JSON.stringify(body) });
  fireEvent.press(next());
  await waitFor(() =>
    expect(opened).toEqual([{ name: 'SelectCategoryScreen', params: { isFirstPage: true } }]),
  );
  expect(draft().validatedDeedDetails).toEqual({
    rega_deed_owner_type: 'single_owner',
    rega_deed_id: DEED,
    rega_deed_owner_id: OWNER_ID,
    rega_contract_approver_phone_number: '500000002',
    rega_contract_approver_birth_date: '1988-03-14',
  });
});
