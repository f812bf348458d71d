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

test('the service starts with the rent and what else is switched on', async () => {
  const { user_id } = server.person('owner');
  const own = [...server.world.listings.values()].find(
    (one) => one.user_id === user_id && one.category === 1,
  );
  const listing = own && (await getById(own.id));
  if (!listing) throw new Error('The owner lets no flat');
  await draw(<RNPLActivationScreen />, { as: 'owner', route: 'RNPLActivationScreen', params: { listing } });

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
