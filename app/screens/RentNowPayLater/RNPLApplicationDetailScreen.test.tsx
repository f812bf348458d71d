import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import type { RouteParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { RNPLApplicationDetailScreen } from './RNPLApplicationDetailScreen';

test('a down payment that was made while its user was elsewhere is not asked for again', async () => {
  const home = [...server.world.listings.values()].find((one) => one.rnpl_monthly_price);
  const listing = home && (await getById(home.id));
  if (!listing) throw new Error('Nobody lets month by month');
  const { opened } = await draw(<RNPLApplicationDetailScreen />, {
    as: 'seeker',
    route: 'RNPLApplicationDetailScreen',
    params: { listing, detail: { status: 'initiated', id: 1, down_payment: 5000 } as never },
  });
  fireEvent.press(await screen.findByRole('checkbox'));
  await tap('pay_downpayment');
  await waitFor(() => expect(opened).toHaveLength(1));
  const sale = opened[0]?.params as RouteParams['PaymentMethodScreen'];
  act(() => sale.onPaid?.());
  await screen.findByRole('button', { name: strings('payment_success'), disabled: true });
});
