import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { strings, type TranslationKey } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { RNPLActivationScreen } from './RNPLActivationScreen';

// The input has the same label as its switch, so this uses the last match.
const enter = (name: TranslationKey, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(strings(name)).at(-1) as never, text);

async function openScreen(rent: object) {
  const { user_id } = server.person('owner');
  const flat = [...server.world.listings.values()].find(
    (item) => item.user_id === user_id && item.category === 1,
  );
  const stored = flat && (await getById(flat.id));
  if (!stored) throw new Error('The owner has no apartment for rent');
  const listing = { ...stored, ...rent };
  await renderWithProviders(<RNPLActivationScreen />, {
    as: 'owner',
    route: 'RNPLActivationScreen',
    params: { listing },
  });
  return listing;
}

test.each([
  ['day', 1, ''],
  ['month', 2, '36,000'],
  ['year', 3, '3,000'],
])('suggests the annual rent for a home that costs 3,000 a %s', async (_, rent_period, shown) => {
  await openScreen({ price: 3000, rent_period });
  expect(screen.getByLabelText(strings('rnpl_annual_rent'))).toHaveDisplayValue(shown);
});

test('activates the service with the rent and the fees that are switched on', async () => {
  const listing = await openScreen({ rent_period: 3 });

  const fee = screen.getByRole('switch', { name: strings('rnpl_additional_annual_fee') });
  fireEvent.press(fee);
  enter('rnpl_additional_annual_fee', '900');
  fireEvent.press(fee);
  fireEvent.press(screen.getByRole('switch', { name: strings('rnpl_comission') }));
  fireEvent.press(screen.getByText(strings('rnpl_agreement')));
  await tap('rnpl_activate_service');
  await screen.findByText(strings('field_error_required'));
  expect(await server.requests('enableRentNowPayLater')).toHaveLength(0);

  enter('rnpl_comission', '250');
  await tap('rnpl_activate_service');
  await waitFor(async () => expect(await server.requests('enableRentNowPayLater')).toHaveLength(1));
  const [order] = await server.requests('enableRentNowPayLater');
  expect(order?.variables).toEqual({
    listing_id: listing.id,
    rnpl_price: listing.price,
    rnpl_services_fees: 0,
    rnpl_commission: 250,
    rnpl_deposit: 0,
  });

  // After the activation, changes in the form would be lost, so all inputs are disabled.
  await screen.findByRole('button', { name: strings('rnpl_activate_service'), busy: true });
  enter('rnpl_annual_rent', '99000');
  expect(screen.queryByDisplayValue(/99/)).toBeNull();
  expect(screen.getByRole('switch', { name: strings('rnpl_insurance_amount') })).toBeDisabled();
});
