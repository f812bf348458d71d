import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentScreen, navigationRef } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { goBack, navigate, tap, tapEvenIfDisabled } from '@/testing/fingers';
import { server } from '@/testing/server';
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
const openLastPage = () => act(() => navigate('ResidentialContractDetailsSecondForm', { fields }));
const sent = () => server.requests('residentialRentContract');

beforeEach(async () => {
  await server.reset();
  server.world.files.set('deeds/deed.pdf', { type: 'application/pdf', bytes: Buffer.from('') });
  await startClient({ as: 'owner' });
  act(() => navigate('LeaseContract'));
  act(() => navigate('ResidentialContractDetailsFirstForm', { fields }));
  openLastPage();
});

test('a refused contract can be sent again, but not from a page opened anew while it is on its way', async () => {
  await server.fail({ match: 'residentialRentContract', error: 'The deed cannot be read', once: true });
  await tap('next');
  expect(await screen.findByText(/The deed cannot be read/)).toBeTruthy();

  const take = await server.hold('residentialRentContract');
  await tap('next');
  await waitFor(async () => expect(await sent()).toHaveLength(2));
  goBack();
  openLastPage();
  await tapEvenIfDisabled('next');
  await take();
  expect(await screen.findByText(strings('contract_sent'))).toBeTruthy();
  // The form may hold a second contract by now.
  expect(currentScreen()).toBe('ResidentialContractDetailsSecondForm');
  expect(await sent()).toHaveLength(2);
});

test.each([
  ['taken', {}, () => strings('contract_sent')],
  ['refused', { error: 'No deed' }, () => strings('about_earlier_order', { message: 'No deed' })],
])('who has left the form when it is %s is told, and stays', async (_, answer, text) => {
  const take = await server.hold('residentialRentContract', answer);
  await tap('next');
  await waitFor(() => expect(queryClient.isMutating()).toBe(1));
  goBack();
  goBack();
  await take();
  expect(await screen.findByText(text())).toBeTruthy();
  expect(currentScreen()).toBe('LeaseContract');
});

test('who corrects an earlier page meanwhile keeps it, and hears what was sent', async () => {
  const take = await server.hold('residentialRentContract');
  await tap('next');
  await waitFor(() => expect(queryClient.isMutating()).toBe(1));
  goBack();
  const unit = await screen.findByLabelText(strings('ejar_contract_unit_number'));
  fireEvent.changeText(unit, '5');
  // The last page would open anew, and send a second contract.
  screen.getByRole('button', { name: strings('next'), disabled: true });
  await take();
  expect(await screen.findByText(strings('sent_before_correction'))).toBeTruthy();
  expect(currentScreen()).toBe('ResidentialContractDetailsFirstForm');
  expect(unit).toHaveProp('value', '5');
});

describe('a login that runs out on the last page', () => {
  const meter = () => screen.getByLabelText(new RegExp(strings('ejar_contract_water_meter_number')));

  async function signIn(phone: string, password: string) {
    fireEvent.changeText(await screen.findByLabelText(strings('hint_phone')), phone);
    fireEvent.changeText(screen.getByLabelText(strings('hint_password')), password);
    await tap('login');
    expect(await screen.findByText(strings('login_successfully'))).toBeTruthy();
  }

  beforeEach(async () => {
    await waitFor(meter);
    fireEvent.changeText(meter(), '778899');
    server.world.expireLogins();
    await tap('next');
    expect(await screen.findByText(strings('session_ended_not_sent'))).toBeTruthy();
  });

  test('costs its user nothing that was typed', async () => {
    await signIn('0500000002', 'owner1234');
    expect(meter().props.value).toBe('778899');
    fireEvent.changeText(meter(), '778800');
    await tap('next');
    expect(await screen.findByText(strings('contract_sent'))).toBeTruthy();
    expect((await sent()).at(-1)?.variables).toMatchObject({
      contract: { yearly_rent: 48000, water_meter_number: '778800' },
    });
  });

  test('leaves nothing to somebody else', async () => {
    await signIn('0500000001', 'seeker123');
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['MapScreen']);
  });
});
