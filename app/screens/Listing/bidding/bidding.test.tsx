import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { getById } from '@/app/api/listing';
import { makePointsPayment } from '@/app/api/payments';
import type { RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { ListingBiddingOfferScreen } from './ListingBiddingOfferScreen';

test('does not charge the fee of an offer again after it was paid from another screen', async () => {
  const quickSale = [...server.world.listings.values()].find(
    ({ biddable, status }) => biddable && status === 0,
  );
  const listing = quickSale && (await getById(quickSale.id));
  if (!listing) throw new Error('There is no quick sale');
  const { opened } = await renderWithProviders(<ListingBiddingOfferScreen />, {
    as: 'seeker',
    route: 'ListingBiddingOfferScreen',
    params: { listing },
  });
  const [amount] = await screen.findAllByLabelText(strings('make_purchase_offer'));
  fireEvent.changeText(amount as never, String(quickSale.price));
  // The user closes the keyboard with the phone's back key.
  jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => fireEvent(amount as never, 'blur'));
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  fireEvent.press(await screen.findByRole('checkbox', { disabled: false }));
  await tap('make_purchase_offer');
  await waitFor(() => expect(opened).toHaveLength(1));
  const paymentParams = opened[0]?.params as RouteParams['PaymentMethodScreen'];
  expect(await paymentParams.objection?.()).toBeUndefined();
  // If the response lacks the bidding details, `objection` throws, so that nothing is charged.
  await server.fail({ match: 'getBiddingDetails', body: '{"data":{}}', once: true });
  await expect(paymentParams.objection?.()).rejects.toThrow();

  // Pays the fee from another screen, with another offer.
  Object.assign(server.person('seeker'), { points_balance: 50000 });
  const payload = JSON.stringify({ ...paymentParams.pkg.other, offer_amount: quickSale.price + 5000 });
  await makePointsPayment({ transaction_type: 53, payload, custom_amount: 50000 });
  await queryClient.invalidateQueries();
  await screen.findByText(strings('bid_submission_fee_paid'));
  expect(await paymentParams.objection?.()).toMatchObject({ reason: 'رسوم تقديم العرض: مدفوعة' });
});
