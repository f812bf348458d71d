import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RequireSignIn } from '@/app/components/auth';
import { setExpiredUserAndNotify } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { getCurrentDraftAccessor, login } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { AddRegaIDScreen } from './listing/AddRegaIDScreen';
import { AddRegaPriceScreen } from './listing/AddRegaPriceScreen';
import { RegaListingDetails } from './listing/RegaListingDetails';
import { RegaDeedsIDScreen } from './service/RegaDeedsIDScreen';

beforeEach(async () => {
  setExpiredUserAndNotify(undefined);
  await server.reset();
});

const OWNER_ID = '1044100002';
const DEED = '310000000001';
const nextButton = () => screen.getByRole('button', { name: strings('next') });

test('asks for the ID that matches the license number', async () => {
  await renderWithProviders(<AddRegaIDScreen />, { as: 'owner', route: 'AddRegaIDScreen' });
  const enterLicense = (license: string) => {
    fireEvent.changeText(screen.getByLabelText(`${strings('ad_license_no')} *`), license);
    const keys = ['national_id', 'commercial_registration_number'] as const;
    return {
      fields: keys.filter((key) => screen.queryByLabelText(`${strings(key)} *`)),
      isWrong: Boolean(screen.queryByText(strings('ad_license_no_error'))),
    };
  };
  expect(enterLicense('7100000001')).toEqual({ fields: ['national_id'], isWrong: false });
  expect(enterLicense(' 7200000001 ')).toEqual({
    fields: ['commercial_registration_number'],
    isWrong: false,
  });
  for (const wrong of ['7300000001', '710000001', '8100000001']) {
    expect(enterLicense(wrong)).toEqual({ fields: [], isWrong: true });
  }
  expect(enterLicense('')).toEqual({ fields: [], isWrong: false });
});

test('creates one listing with the corrected price after a lost response, and opens its edit screen', async () => {
  const { opened } = await renderWithProviders(<AddRegaPriceScreen />, {
    as: 'owner',
    route: 'AddRegaPriceScreen',
  });
  const draft = {
    licenseNumber: '7100000001',
    advertiserId: OWNER_ID,
    location: { lat: 24.8, lng: 46.65 },
    imgs: [{ name: 'first.jpg' }, { localPath: 'lost' }],
  };
  act(() => getCurrentDraftAccessor('licensed').set(draft));
  const enterPrice = (price: string) => fireEvent.changeText(screen.getByLabelText(strings('price')), price);
  enterPrice('45000');
  await waitFor(() => expect(nextButton()).toBeEnabled());
  enterPrice('');
  expect(nextButton()).toBeDisabled();
  enterPrice('45000');
  await server.fail({ match: 'createFromNhc', isLost: true, once: true });
  fireEvent.press(nextButton());
  fireEvent.press(nextButton());
  await screen.findByText(strings('network_error'));
  await waitFor(() => expect(nextButton()).toBeEnabled());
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

test('saves a deed that the registry accepts in the draft, and reports any other deed', async () => {
  const { opened } = await renderWithProviders(<RegaDeedsIDScreen />, {
    as: 'owner',
    route: 'RegaDeedsIDScreen',
  });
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
  fireEvent.press(nextButton());
  await screen.findByText(strings('deed_incorrect_confirmation'));
  expect(await server.requests('validateLicensingRequestInfo')).toHaveLength(1);
  fireEvent.press(screen.getByText(strings('edit')));
  const deed = () => getCurrentDraftAccessor('licence-service').read().validatedDeedDetails;
  expect(deed()).toBeUndefined();

  const check = { status: true, message: null, rega_contract_approver_birth_date: '1988-03-14' };
  const body = { data: { LicensingRequests: { validateLicensingRequestInfo: check } } };
  await server.fail({ match: 'validateLicensingRequestInfo', body: JSON.stringify(body) });
  fireEvent.press(nextButton());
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

test('"complete later" empties the deed form, but keeps the photos of the draft', async () => {
  const draft = getCurrentDraftAccessor('licence-service');
  const { opened } = await renderWithProviders(<RegaDeedsIDScreen />, {
    as: 'owner',
    route: 'RegaDeedsIDScreen',
  });
  act(() => draft.set({ imgs: [{ name: 'hall.jpg' }] }));
  fireEvent.changeText(screen.getByLabelText(strings('deed_number')), DEED);
  expect(draft.read().deedInput).toMatchObject({ rega_deed_id: DEED });
  fireEvent.press(screen.getByText(strings('complete_later')));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(draft.read()).toMatchObject({ deedInput: undefined, imgs: [{ name: 'hall.jpg' }] });
});

test('asks the user to log in if the session has expired during the license lookup, which then continues', async () => {
  await server.fail({ match: 'registerAdFromRega', authError: true, once: true });
  await renderWithProviders(
    <RequireSignIn staysOnScreen>
      <RegaListingDetails />
    </RequireSignIn>,
    { as: 'owner', route: 'RegaListingDetails' },
  );
  expect(await screen.findByText(strings('error_invalid_token'))).toBeTruthy();
  expect(await server.requests('registerAdFromRega')).toHaveLength(1);
  const user = server.person('owner') as User;
  act(() => appStore.dispatch(login({ token: server.world.signIn(user.user_id), user })));
  await waitFor(async () => expect(await server.requests('registerAdFromRega')).toHaveLength(2));
});
