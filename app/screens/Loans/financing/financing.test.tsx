import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { GenericLoanCalculatorScreen } from './GenericLoanCalculatorScreen';

beforeEach(() => server.reset());

const scroll = (row: number) =>
  fireEvent.scroll(screen.getByTestId('TarvikDropdown-Picker-Dropdown'), {
    nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
  });

async function addObligation(type: number, amount: string) {
  await tap('add_monthly_obligations');
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(`^${strings('obligation_type')}`) }));
  scroll(type);
  await tap('ok');
  await enterText('months_remaining', '12');
  await enterText('amount', '0');
  expect(screen.getByRole('button', { name: strings('add') })).toBeDisabled();
  await enterText('amount', amount);
  await tap('add');
}

test('sends the verified identity, the obligations, and only the fields for the chosen job', async () => {
  const [listing] = server.world.listings.values();
  if (!listing) throw new Error('There are no listings');
  const route = 'GenericLoanCalculatorScreen';
  await renderWithProviders(<GenericLoanCalculatorScreen />, { as: 'owner', route, params: { listing } });

  await enterText('email', 'sara@example');
  await enterText('salary', '5000');
  await tap('no', 'radio');
  await addObligation(0, '1000');
  await addObligation(2, '2000');
  await addObligation(2, '3000');
  screen.getByText('3,000 ريال لمدة 12 شهرًا');
  const [removeButton] = screen.getAllByRole('button', { name: new RegExp(strings('obligation_car_loan')) });
  // Taps twice quickly. The next obligation moves up under the second tap, which must not remove it.
  for (const timestamp of [1000, 1200]) {
    fireEvent.press(removeButton as never, { nativeEvent: { timestamp, pageX: 30, pageY: 400 } });
  }

  await tap('military', 'radio');
  const rank = new RegExp(`^${strings('job_military_rank')}`);
  fireEvent.press(await screen.findByRole('button', { name: rank }));
  scroll(6);
  await tap('ok');
  expect(screen.queryByText(strings('is_pilot'))).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: rank }));
  scroll(9);
  await tap('ok');
  await screen.findByText(strings('is_pilot'));
  await tap('submit');
  await screen.findByText(strings('enter_email_error'));

  await enterText('email', 'sara@example.com');
  const obligations = [
    { obligation_type: 'credit_card', amount: 1000, months_remaining: 12 },
    { obligation_type: 'car_loan', amount: 3000, months_remaining: 12 },
  ];
  const application = {
    listing_id: listing.id,
    supported: false,
    national_id: '1044100002',
    name: server.person('owner').name,
    birth_date: '1988-03-14',
    fc: 0,
    email: 'sara@example.com',
    salary: 5000,
    obligation_details: obligations,
  };
  const getSentApplication = async (count: number) => {
    await waitFor(async () => expect(await server.requests('genericApplication')).toHaveLength(count));
    return (await server.requests('genericApplication')).at(-1)?.variables;
  };
  await tap('submit');
  expect(await getSentApplication(1)).toEqual({
    data: { ...application, employer_sector: 'MILITARY', military_rank: 'captain', is_pilot: false },
  });
  await tap('private_sector', 'radio');
  await tap('submit');
  expect(await getSentApplication(2)).toEqual({ data: { ...application, employer_sector: 'PRIVATE' } });
});
