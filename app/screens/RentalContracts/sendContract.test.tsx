import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentScreen, navigationRef } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { goBack, navigate, tap, tapEvenIfDisabled } from '@/testing/userActions';
import type { ContractFields } from './values';

const party = {
  owner_id: '1044100002',
  owner_phone: '0500000002',
  tenant_id: '1044100001',
  tenant_phone: '0500000001',
};
const fields: ContractFields = {
  ui: { contract_title: '' },
  ...party,
  owner_type: 'owner',
  owner_birth_date_type: 'gregorian',
  tenant_birth_date_type: 'gregorian',
  contract_starting_date: Date.UTC(2026, 0, 1),
  payment_cycle: 'annually',
  yearly_rent: 48000,
  fine_cost: 50,
  insurance_cost: 2000,
  deed_image: 'deed.pdf',
  building_number: '7421',
  additional_number: '3310',
  postal_code: '12345',
  property_type: 'building',
  property_floors: 1,
  parking: false,
  elevator: false,
  unit_floor: 1,
  unit_type: 'apartment',
  unit_number: '4',
  rooms_count: 1,
  living_rooms_count: 1,
  wc_count: 1,
};
const openLastStep = () => act(() => navigate('ResidentialContractDetailsSecondForm', { fields }));
const getSentContracts = () => server.requests('residentialRentContract');

beforeEach(async () => {
  await server.reset();
  server.world.files.set('deeds/deed.pdf', { type: 'application/pdf', bytes: Buffer.from('') });
  await renderApp({ as: 'owner' });
  act(() => navigate('LeaseContract'));
  act(() => navigate('ResidentialContractDetailsFirstForm', { fields }));
  openLastStep();
});

test('sends a refused contract again, but not twice when the screen is reopened while sending', async () => {
  await server.fail({ match: 'residentialRentContract', error: 'The deed cannot be read', once: true });
  await tap('next');
  expect(await screen.findByText(/The deed cannot be read/)).toBeTruthy();

  const releaseResponse = await server.hold('residentialRentContract');
  await tap('next');
  await waitFor(async () => expect(await getSentContracts()).toHaveLength(2));
  goBack();
  openLastStep();
  await tapEvenIfDisabled('next');
  await releaseResponse();
  expect(await screen.findByText(strings('contract_sent'))).toBeTruthy();
  // The app stays on this screen, because the reopened form may already contain a second contract.
  expect(currentScreen()).toBe('ResidentialContractDetailsSecondForm');
  expect(await getSentContracts()).toHaveLength(2);
});

test.each([
  ['accepted', {}, () => strings('contract_sent')],
  ['refused', { error: 'No deed' }, () => strings('about_earlier_order', { message: 'No deed' })],
])(
  'shows a message without changing the screen when the contract is %s after the user has left',
  async (_, answer, text) => {
    const releaseResponse = await server.hold('residentialRentContract', answer);
    await tap('next');
    await waitFor(() => expect(queryClient.isMutating()).toBe(1));
    goBack();
    goBack();
    await releaseResponse();
    expect(await screen.findByText(text())).toBeTruthy();
    expect(currentScreen()).toBe('LeaseContract');
  },
);

test('keeps a correction made while sending, and shows that the contract was sent without the correction', async () => {
  const releaseResponse = await server.hold('residentialRentContract');
  await tap('next');
  await waitFor(() => expect(queryClient.isMutating()).toBe(1));
  goBack();
  const unit = await screen.findByLabelText(strings('ejar_contract_unit_number'));
  fireEvent.changeText(unit, '5');
  // Opening the last step again would send a second contract, so the button is disabled.
  screen.getByRole('button', { name: strings('next'), disabled: true });
  await releaseResponse();
  expect(await screen.findByText(strings('sent_before_correction'))).toBeTruthy();
  expect(currentScreen()).toBe('ResidentialContractDetailsFirstForm');
  expect(unit).toHaveProp('value', '5');
});

describe('a session that expires on the last step', () => {
  const getMeterInput = () => screen.getByLabelText(new RegExp(strings('ejar_contract_water_meter_number')));

  async function signIn(phone: string, password: string) {
    fireEvent.changeText(await screen.findByLabelText(strings('hint_phone')), phone);
    fireEvent.changeText(screen.getByLabelText(strings('hint_password')), password);
    await tap('login');
    expect(await screen.findByText(strings('login_successfully'))).toBeTruthy();
  }

  beforeEach(async () => {
    await waitFor(getMeterInput);
    fireEvent.changeText(getMeterInput(), '778899');
    server.world.expireSessions();
    await tap('next');
    expect(await screen.findByText(strings('session_ended_not_sent'))).toBeTruthy();
  });

  test('keeps the entered text when the same user signs in again', async () => {
    await signIn('0500000002', 'owner1234');
    expect(getMeterInput().props.value).toBe('778899');
    fireEvent.changeText(getMeterInput(), '778800');
    await tap('next');
    expect(await screen.findByText(strings('contract_sent'))).toBeTruthy();
    expect((await getSentContracts()).at(-1)?.variables).toMatchObject({
      contract: { yearly_rent: 48000, water_meter_number: '778800' },
    });
  });

  test('removes the form when another user signs in', async () => {
    await signIn('0500000001', 'seeker123');
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['MapScreen']);
  });
});
