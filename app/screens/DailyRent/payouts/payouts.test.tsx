import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { getPayoutDetail, getPayouts } from '../operations';
import { PayoutDetailScreen } from './PayoutDetailScreen';
import { UpdateFinancialSettingsScreen } from './UpdateFinancialSettingsScreen';

test('opens the booking of each payout transaction', async () => {
  const { opened } = await renderWithProviders(<PayoutDetailScreen />, {
    as: 'owner',
    route: 'PayoutDetailScreen',
    params: { payout_id: 201 },
  });
  const secondPage = await getPayouts({ offset: 10, limit: 10 });
  expect(secondPage?.payouts?.length).toBeGreaterThan(0);
  const payout = await getPayoutDetail({ payout_id: 201 });
  const numbers = payout?.payment_transactions?.map(({ masked_resource_id }) => masked_resource_id) ?? [];
  expect(new Set(numbers).size).toBe(2);
  for (const booking_id of numbers) {
    fireEvent.press(await screen.findByText(`${strings('reserve')} ${booking_id}`));
    const bookingDetails = expect.objectContaining({ booking_id });
    await waitFor(() =>
      expect(opened.at(-1)).toEqual({
        name: 'MyListingsBookingDetailScreen',
        params: { booking: expect.objectContaining({ bookingDetails }) },
      }),
    );
  }
});

test('accepts only an IBAN and a VAT number of the right length', async () => {
  await renderWithProviders(<UpdateFinancialSettingsScreen />, {
    as: 'owner',
    route: 'UpdateFinancialSettingsScreen',
  });
  const { iban } = server.person('owner');
  expect(`SA${screen.getByLabelText(strings('bank_account_number')).props.value}`).toBe(iban);
  // 22 characters, but 4 of them are spaces.
  await enterText('bank_account_number', '1111 1111 1111 1111 11');
  await enterText('vat_account_number', '3'.repeat(14));
  await tap('save');
  await screen.findByText(strings('error_invalid_iban_account'));
  await screen.findByText(strings('error_invalid_vat_account'));

  await enterText('bank_account_number', 'SA11 1111 1111 1111 1111 1111');
  await enterText('vat_account_number', '');
  await tap('save');
  await screen.findByText(strings('save_success'));
  expect(server.person('owner')).toMatchObject({ iban: `SA${'1'.repeat(22)}`, vat_number: '' });
});

test('shows an IBAN that was changed on another device', async () => {
  await renderWithProviders(<UpdateFinancialSettingsScreen />, {
    as: 'owner',
    route: 'UpdateFinancialSettingsScreen',
  });
  server.person('owner').iban = `SA${'2'.repeat(22)}`;
  await waitFor(() =>
    expect(screen.getByLabelText(strings('bank_account_number'))).toHaveProp('value', '2'.repeat(22)),
  );
});
