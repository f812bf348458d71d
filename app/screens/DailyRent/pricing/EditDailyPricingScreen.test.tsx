import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { queryClient } from '@/app/core/queryClient';
import { strings, type TranslationKey } from '@/app/texts';
import { getDailyRentalOfTestOwner } from '@/testing/dailyRental';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { updateDailyPrice } from '../operations';
import { EditDailyPricingScreen } from './EditDailyPricingScreen';

beforeEach(() => server.reset());

function ReopenableScreen() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Pressable accessibilityLabel="door" onPress={() => setIsOpen(!isOpen)} />
      {isOpen && <EditDailyPricingScreen />}
    </>
  );
}

const openScreen = async () =>
  renderWithProviders(<ReopenableScreen />, {
    as: 'owner',
    route: 'EditDailyPricingScreen',
    params: { listing: await getDailyRentalOfTestOwner() },
  });
const priceField = (day: TranslationKey, column: TranslationKey) =>
  screen.findByLabelText(`${strings(day)}, ${strings(column)}`);
const enterPrice = async (day: TranslationKey, column: TranslationKey, text: string) =>
  fireEvent.changeText(await priceField(day, column), text);
const getSentVariables = async (operation: string) =>
  (await server.requests(operation)).map(({ variables }) => variables);

test('allows saving only after both prices and discounts have loaded, and saves both', async () => {
  await server.fail({ match: 'getListingDiscount', status: 500, once: true });
  await openScreen();
  await screen.findByText(strings('prices_not_loaded'));
  expect(screen.queryByRole('button', { name: strings('save') })).toBeNull();

  await tap('retry');
  await enterPrice('sunday', 'price_no_vat', '');
  await tap('save');
  await screen.findByText(strings('field_error_required'));
  expect(await getSentVariables('updateListingDiscount')).toEqual([]);

  await enterPrice('sunday', 'price_no_vat', '100');
  expect((await priceField('sunday', 'price_vat')).props.value).toBe('115');
  await enterPrice('monday', 'price_vat', '58');
  await queryClient.refetchQueries({ queryKey: ['getDailyPrice'] });
  expect((await priceField('monday', 'price_no_vat')).props.value).toBe('50');
  fireEvent.press(screen.getByRole('switch', { name: strings('add_discount') }));
  const discount = await screen.findByLabelText(strings('DISCOUNT_FOR_ONE_WEEK_AND_MORE'));
  for (const key of '12.5') fireEvent.changeText(discount, `${discount.props.value}${key}`);
  await tap('save');
  await waitFor(async () => expect(await getSentVariables('updateDailyPrice')).toHaveLength(1));
  expect(await getSentVariables('updateDailyPrice')).toMatchObject([
    {
      prices: expect.arrayContaining([
        { day: 'SUNDAY', price: 115 },
        { day: 'MONDAY', price: 58 },
      ]),
    },
  ]);
  expect(await getSentVariables('updateListingDiscount')).toMatchObject([
    { discount_daily_rentable_7_day: 12 },
  ]);
  await screen.findByText(strings('price_update_success'));
});

test('loads the saved prices again when the screen is reopened', async () => {
  await openScreen();
  await priceField('monday', 'price_vat');
  fireEvent.press(screen.getByLabelText('door'));
  await updateDailyPrice({
    id: (await getDailyRentalOfTestOwner()).id,
    prices: [{ day: 'MONDAY', price: 640 }],
  });
  fireEvent.press(screen.getByLabelText('door'));
  expect((await priceField('monday', 'price_vat')).props.value).toBe('640');
});

test('shows the new prices if the screen was reopened while they were being saved', async () => {
  await openScreen();
  await enterPrice('monday', 'price_vat', '870');
  const releaseResponse = await server.hold('updateDailyPrice');
  await tap('save');
  await waitFor(async () => expect(await getSentVariables('updateDailyPrice')).toHaveLength(1));
  fireEvent.press(screen.getByLabelText('door'));
  fireEvent.press(screen.getByLabelText('door'));
  expect((await priceField('monday', 'price_vat')).props.value).not.toBe('870');
  await releaseResponse();
  await waitFor(async () => expect((await priceField('monday', 'price_vat')).props.value).toBe('870'));
});
