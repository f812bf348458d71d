import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import type { RouteParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { RNPLApplicationDetailScreen } from './RNPLApplicationDetailScreen';

test('disables the payment button when the down payment is made after the user has left', async () => {
  const home = [...server.world.listings.values()].find((item) => item.rnpl_monthly_price);
  const listing = home && (await getById(home.id));
  if (!listing) throw new Error('The sample data contain no monthly rental');
  const { opened } = await renderWithProviders(<RNPLApplicationDetailScreen />, {
    as: 'seeker',
    route: 'RNPLApplicationDetailScreen',
    params: { listing, detail: { status: 'initiated', id: 1, down_payment: 5000 } as never },
  });
  fireEvent.press(await screen.findByRole('checkbox'));
  await tap('pay_downpayment');
  await waitFor(() => expect(opened).toHaveLength(1));
  const paymentParams = opened[0]?.params as RouteParams['PaymentMethodScreen'];
  act(() => paymentParams.onPaid?.());
  await screen.findByRole('button', { name: strings('payment_success'), disabled: true });
});
