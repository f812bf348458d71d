import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { draftOf } from '@/app/state';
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

test('one licensed listing is created, as it was corrected after a lost answer, and its edit page opens', async () => {
  const { opened } = await draw(<AddRegaPriceScreen />, { as: 'owner', route: 'AddRegaPriceScreen' });
  const draft = {
    licenseNumber: '7100000001',
    advertiserId: OWNER_ID,
    location: { lat: 24.8, lng: 46.65 },
    imgs: [{ name: 'first.jpg' }, { localPath: 'lost' }],
  };
  act(() => draftOf('licensed').set(draft));
  const enterPrice = (price: string) => fireEvent.changeText(screen.getByLabelText(strings('price')), price);
  enterPrice('45000');
  await waitFor(() => expect(next()).toBeEnabled());
  enterPrice('');
  expect(next()).toBeDisabled();
  enterPrice('45000');
  await server.fail({ match: 'createFromNhc', isLost: true, once: true });
  fireEvent.press(next());
  fireEvent.press(next());
  await screen.findByText(strings('network_error'));
  await waitFor(() => expect(next()).toBeEnabled());
  enterPrice('54000');
  await tap('next');
  fireEvent.press(await screen.findByText(strings('ok')));
  const listing = { category: 1, price: 54000, imgs: ['first.jpg'], ad_license_number: '7100000001' };
  await waitFor(() =>
    expect(opened).toContainEqual({
      name: 'EditListingScreen',
      params: { listing: expect.objectContaining(listing) },
    }),
  );
  expect(await server.requests('Listing.createFromNhc')).toHaveLength(1);
});

test('a deed that the registry knows goes into the draft, any other is told of', async () => {
  const { opened } = await draw(<RegaDeedsIDScreen />, { as: 'owner', route: 'RegaDeedsIDScreen' });
  const type = (key: Parameters<typeof strings>[0], text: string) =>
    fireEvent.changeText(screen.getByLabelText(strings(key)), text);

  fireEvent.press(screen.getByText(strings('company')));
  type('poa_id', '1234567');
  fireEvent.press(screen.getByText(strings('individual')));
  type('owner_id_short', OWNER_ID);
  for (const deed of ['31000000000', '3100000000000001']) {
    type('deed_number', deed);
    await tap('next');
    await screen.findByText(strings('error_invalid_deed_id'));
  }

  type('deed_number', DEED);
  fireEvent.press(next());
  await screen.findByText(strings('deed_incorrect_confirmation'));
  expect(await server.requests('validateLicensingRequestInfo')).toHaveLength(1);
  fireEvent.press(screen.getByText(strings('edit')));
  const deed = () => draftOf('licence-service').read().validatedDeedDetails;
  expect(deed()).toBeUndefined();

  const check = { status: true, message: null, rega_contract_approver_birth_date: '1988-03-14' };
  const body = { data: { LicensingRequests: { validateLicensingRequestInfo: check } } };
  await server.fail({ match: 'validateLicensingRequestInfo', body: JSON.stringify(body) });
  fireEvent.press(next());
  await waitFor(() =>
    expect(opened).toEqual([
      { name: 'SelectCategoryScreen', params: { isFirstPage: true, flow: 'licence-service' } },
    ]),
  );
  expect(deed()).toEqual({
    rega_deed_owner_type: 'single_owner',
    rega_deed_id: DEED,
    rega_deed_owner_id: OWNER_ID,
    rega_contract_approver_phone_number: '500000002',
    rega_contract_approver_birth_date: '1988-03-14',
  });
});
