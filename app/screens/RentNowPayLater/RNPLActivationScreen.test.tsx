import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { RNPLActivationScreen } from './RNPLActivationScreen';

// A field is named like the switch that shows it.
const enter = (name: TranslationKey, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(strings(name)).at(-1) as never, text);

async function open(rent: object) {
  const { user_id } = server.person('owner');
  const own = [...server.world.listings.values()].find(
    (one) => one.user_id === user_id && one.category === 1,
  );
  const stored = own && (await getById(own.id));
  if (!stored) throw new Error('The owner lets no flat');
  const listing = { ...stored, ...rent };
  await draw(<RNPLActivationScreen />, { as: 'owner', route: 'RNPLActivationScreen', params: { listing } });
  return listing;
}

test.each([
  ['day', 1, ''],
  ['month', 2, '36,000'],
  ['year', 3, '3,000'],
])('what the owner of a home for 3,000 a %s is proposed for the year', async (_, rent_period, shown) => {
  await open({ price: 3000, rent_period });
  expect(screen.getByLabelText(strings('rnpl_annual_rent'))).toHaveDisplayValue(shown);
});

test('the service starts with the rent and what else is switched on', async () => {
  const listing = await open({ rent_period: 3 });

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

  // The page goes on to its end: what is changed now would be lost.
  await screen.findByRole('button', { name: strings('rnpl_activate_service'), busy: true });
  enter('rnpl_annual_rent', '99000');
  expect(screen.queryByDisplayValue(/99/)).toBeNull();
  expect(screen.getByRole('switch', { name: strings('rnpl_insurance_amount') })).toBeDisabled();
});
