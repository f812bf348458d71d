import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { queryClient } from '@/app/core/queryClient';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { ownUnit } from '@/testing/ownUnit';
import { server } from '@/testing/server';
import { updateDailyPrice } from '../operations';
import { EditDailyPricingScreen } from './EditDailyPricingScreen';

beforeEach(() => server.reset());

function Visits() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Pressable accessibilityLabel="door" onPress={() => setIsOpen(!isOpen)} />
      {isOpen && <EditDailyPricingScreen />}
    </>
  );
}

const open = async () =>
  draw(<Visits />, {
    as: 'owner',
    route: 'EditDailyPricingScreen',
    params: { listing: await ownUnit() },
  });
const priceField = (day: TranslationKey, column: TranslationKey) =>
  screen.findByLabelText(`${strings(day)}, ${strings(column)}`);
const type = async (day: TranslationKey, column: TranslationKey, text: string) =>
  fireEvent.changeText(await priceField(day, column), text);
const sent = async (operation: string) =>
  (await server.requests(operation)).map(({ variables }) => variables);

test('nothing is saved until the discounts are known too, and then they stay', async () => {
  await server.fail({ match: 'getListingDiscount', status: 500, once: true });
  await open();
  await screen.findByText(strings('prices_not_loaded'));
  expect(screen.queryByRole('button', { name: strings('save') })).toBeNull();

  await tap('retry');
  await type('sunday', 'price_no_vat', '');
  await tap('save');
  await screen.findByText(strings('field_error_required'));
  expect(await sent('updateListingDiscount')).toEqual([]);

  await type('sunday', 'price_no_vat', '100');
  expect((await priceField('sunday', 'price_vat')).props.value).toBe('115');
  await type('monday', 'price_vat', '58');
  await queryClient.refetchQueries({ queryKey: ['getDailyPrice'] });
  expect((await priceField('monday', 'price_no_vat')).props.value).toBe('50');
  fireEvent.press(screen.getByRole('switch', { name: strings('add_discount') }));
  const discount = await screen.findByLabelText(strings('DISCOUNT_FOR_ONE_WEEK_AND_MORE'));
  for (const key of '12.5') fireEvent.changeText(discount, `${discount.props.value}${key}`);
  await tap('save');
  await waitFor(async () => expect(await sent('updateDailyPrice')).toHaveLength(1));
  expect(await sent('updateDailyPrice')).toMatchObject([
    {
      prices: expect.arrayContaining([
        { day: 'SUNDAY', price: 115 },
        { day: 'MONDAY', price: 58 },
      ]),
    },
  ]);
  expect(await sent('updateListingDiscount')).toMatchObject([{ discount_daily_rentable_7_day: 12 }]);
  await screen.findByText(strings('price_update_success'));
});

test('a later visit starts from what is stored by then', async () => {
  await open();
  await priceField('monday', 'price_vat');
  fireEvent.press(screen.getByLabelText('door'));
  await updateDailyPrice({ id: (await ownUnit()).id, prices: [{ day: 'MONDAY', price: 640 }] });
  fireEvent.press(screen.getByLabelText('door'));
  expect((await priceField('monday', 'price_vat')).props.value).toBe('640');
});

test('a page opened anew while prices are on their way does not take them back', async () => {
  await open();
  await type('monday', 'price_vat', '870');
  const save = await server.hold('updateDailyPrice');
  await tap('save');
  await waitFor(async () => expect(await sent('updateDailyPrice')).toHaveLength(1));
  fireEvent.press(screen.getByLabelText('door'));
  fireEvent.press(screen.getByLabelText('door'));
  expect((await priceField('monday', 'price_vat')).props.value).not.toBe('870');
  await save();
  await waitFor(async () => expect((await priceField('monday', 'price_vat')).props.value).toBe('870'));
});
