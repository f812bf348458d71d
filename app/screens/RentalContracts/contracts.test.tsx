/*
 * Tests the contract screens through what a user sees and taps, with a test server behind them.
 * The cases cover what guests may do, missing contract descriptions, and dates in two calendars
 * and across a new year. The opened list records the screens that were navigated to, so a test can
 * check the params without rendering the next screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { setClock } from '@/testing/clock';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap, tapEvenIfDisabled } from '@/testing/userActions';
import { buildResidentialContract } from './buildContract';
import { LeaseContracts } from './entry/LeaseContracts';
import { ResidentialContractPartiesForm } from './residential/ResidentialContractPartiesForm';
import { ResidentialContractPriceForm } from './residential/ResidentialContractPriceForm';
import type { ContractFields } from './values';

/**
 * Finds a card by its price, which is part of the card's accessible label. The prices below are
 * read when this is called, so it may stand above them.
 */
const findContractCard = (kind: 'residential' | 'commercial') =>
  screen.findByRole('radio', { name: RegExp(prices[kind]) });
/**
 * Have to match the fees that the test server returns.
 */
const prices = { residential: '199', commercial: '349' };

test('lets a guest see and pay the fees, but requires signing in to start a contract', async () => {
  const { opened } = await renderWithProviders(<LeaseContracts />);
  // No contract is selected yet, so the tap must open nothing.
  await tapEvenIfDisabled('next');
  expect(opened).toEqual([]);
  fireEvent.press(await findContractCard('commercial'));
  await tap('next');
  await tap('pay_contract_fees');
  await tap('residential_contract');
  // The fee paid is the residential one, although the commercial card is selected: the drawer has
  // its own choice.
  expect(opened).toMatchObject([
    { name: 'LoginScreen' },
    { name: 'PaymentMethodScreen', params: { pkg: { value: 199, type_id: 48 } } },
  ]);
});

// In each case parseContractDescriptions finds no commercial text. The last one relies on the
// tests running in a language other than English.
test.each([
  { what: 'no text', description: null },
  { what: 'a broken text', description: '{"ar":' },
  { what: 'no text in this language', description: '{"en":{"title":"Commercial"}}' },
])(
  'offers no contract with $what about commercial contracts, but lets users pay fees',
  async ({ description }) => {
    const fee = (type_id: number) => ({ type_id, value: 10, description });
    const EjarInfo = { residential: fee(48), commercial: fee(49) };
    // Replaces one answer with valid fees whose descriptions are unusable, so the request itself
    // succeeds.
    await server.fail({
      match: 'Info.EjarInfo',
      body: JSON.stringify({ data: { Info: { EjarInfo } } }),
      once: true,
    });
    // Signed in, because guests load their fees from another path than Info.EjarInfo.
    await renderWithProviders(<LeaseContracts />, { as: 'owner' });
    // Waits for the fees first. While they load there are no cards either, so the next check would
    // pass too early.
    await waitFor(() =>
      expect(screen.getByRole('button', { name: strings('pay_contract_fees') })).toBeEnabled(),
    );
    expect(screen.queryAllByRole('radio')).toEqual([]);
    expect(screen.getByText(strings('contact_us_button'))).toBeTruthy();
  },
);

test('sends a birth date in the calendar in which the user picked the date', async () => {
  const { opened } = await renderWithProviders(<ResidentialContractPartiesForm />, {
    as: 'owner',
    route: 'ResidentialContractPartiesForm',
    params: { fields: { ui: { contract_title: '' } } },
  });
  // The first checkbox belongs to the owner and switches the calendar of the birth date.
  const [box] = await screen.findAllByRole('checkbox');
  fireEvent.press(box as never);
  const [picker] = screen.getAllByRole('button', {
    name: RegExp(strings('ejar_contract_lessor_birth_date')),
  });
  fireEvent.press(picker as never);
  // Picks 5 Shawwal 1415. The first year in the list is 1350.
  for (const [wheel, row] of Object.entries({ day: 4, month: 9, year: 65 })) {
    // A row is 40 high, so the offset selects it: year row 65 is 1350 + 65 = 1415, and month row 9
    // is the tenth month.
    fireEvent.scroll(screen.getByTestId(`wheel-${wheel}`), {
      nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
    });
  }
  await tap('ok');
  // Switches the display back to the Gregorian calendar. The same day now reads differently, but
  // the contract must keep the calendar of the pick.
  fireEvent.press(box as never);
  expect(await screen.findByText('7 / 3 / 1995')).toBeTruthy();

  await enterText('ejar_contract_lessor_id_number', '1044100002');
  await enterText('ejar_contract_commercial_lessor_phone', '0500000002');
  await enterText('ejar_contract_tenant_id_number', '1044100001');
  // Entered without the leading 0, which the form must accept as well.
  await enterText('ejar_contract_commercial_tenant_phone', '500000001');
  await tap('next');
  await waitFor(() => expect(opened).toHaveLength(1));
  const { fields } = (opened[0]?.params ?? {}) as { fields: ContractFields };
  // The empty notes are added to check that they are left out.
  const contract = buildResidentialContract({ ...fields, notes: '' });
  expect(contract).toMatchObject({
    owner_phone: '0500000002',
    owner_birth_date: '5 / 10 / 1415',
    owner_birth_date_type: 'hijri',
    tenant_birth_date_type: 'gregorian',
  });
  // The keys themselves must be gone; a key with an undefined value would fail here.
  for (const name of ['ui', 'ui_owner_birth_date', 'notes']) expect(contract).not.toHaveProperty(name);
});

test('accepts a start date in the next year for a lease that is entered in December', async () => {
  // Month 11 is December. The early hour reveals a date that slips to the day before when it is
  // converted to UTC.
  setClock(new Date(2026, 11, 30, 1, 30));
  await renderWithProviders(<ResidentialContractPriceForm />, {
    as: 'owner',
    route: 'ResidentialContractPriceForm',
    params: { fields: { ui: { contract_title: '' } } },
  });
  // The form starts with today's date from the test clock.
  fireEvent.press(await screen.findByText('30 / 12 / 2026'));
  // Picks 1 January 2027. The first year in the list is 1940.
  for (const [wheel, row] of Object.entries({ year: 87, month: 0, day: 0 })) {
    // Year row 87 is 1940 + 87 = 2027.
    fireEvent.scroll(screen.getByTestId(`wheel-${wheel}`), {
      nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
    });
  }
  await tap('ok');
  expect(await screen.findByText('1 / 1 / 2027')).toBeTruthy();
  // Gives later tests the real clock again.
  jest.useRealTimers();
});
