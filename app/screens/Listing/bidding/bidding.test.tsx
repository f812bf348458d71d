import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { getById } from '@/app/api/listing';
import { makePointsPayment } from '@/app/api/payments';
import type { RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { ListingBiddingOfferScreen } from './ListingBiddingOfferScreen';

test('the fee of an offer is due once, whichever page it is paid from', async () => {
  const sold = [...server.world.listings.values()].find(({ biddable, status }) => biddable && status === 0);
  const listing = sold && (await getById(sold.id));
  if (!listing) throw new Error('There is no quick sale');
  const { opened } = await draw(<ListingBiddingOfferScreen />, {
    as: 'seeker',
    route: 'ListingBiddingOfferScreen',
    params: { listing },
  });
  const [amount] = await screen.findAllByLabelText(strings('make_purchase_offer'));
  fireEvent.changeText(amount as never, String(sold.price));
  // Its owner closes the keyboard with the phone's back key.
  jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => fireEvent(amount as never, 'blur'));
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  fireEvent.press(await screen.findByRole('checkbox', { disabled: false }));
  await tap('make_purchase_offer');
  await waitFor(() => expect(opened).toHaveLength(1));
  const sale = opened[0]?.params as RouteParams['PaymentMethodScreen'];
  expect(await sale.objection?.()).toBeUndefined();
  // Without its result the look-up lets nothing be charged.
  await server.fail({ match: 'getBiddingDetails', body: '{"data":{}}', once: true });
  await expect(sale.objection?.()).rejects.toThrow();

  // From another page, with another offer.
  Object.assign(server.person('seeker'), { points_balance: 50000 });
  const payload = JSON.stringify({ ...sale.pkg.other, offer_amount: sold.price + 5000 });
  await makePointsPayment({ transaction_type: 53, payload, custom_amount: 50000 });
  await queryClient.invalidateQueries();
  await screen.findByText(strings('bid_submission_fee_paid'));
  expect(await sale.objection?.()).toMatchObject({ reason: 'رسوم تقديم العرض: مدفوعة' });
});
