import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { TransferFormScreen } from './TransferFormScreen';

test('reloads the payment types without hiding the form, and asks before sending a notice twice', async () => {
  for (const match of ['fees', 'packages']) await server.fail({ match, status: 500, once: true });
  const params = { destinationBank: 'ALINMA' } as const;
  await renderWithProviders(<TransferFormScreen />, { as: 'seeker', route: 'TransferFormScreen', params });
  await enterText('customer_name', 'Sara');
  await tap('retry');
  await waitFor(() => expect(screen.queryByText(strings('fees_not_loaded'))).not.toBeOnTheScreen());

  fireEvent.press(screen.getByLabelText(strings('payment_type')));
  fireEvent.press(await screen.findByText(/^عمولة تأجير عقار/));
  await tap('ok');
  fireEvent.press(screen.getByRole('checkbox'));
  const submit = await screen.findByRole('button', { name: strings('submit') });
  await server.fail({ match: 'addPendingTransaction', isLost: true, once: true });
  fireEvent.press(submit);
  fireEvent.press(submit);
  await screen.findByText(strings('network_error'));
  await tap('submit');
  await screen.findByText(strings('maybe_sent'));
  const notices = await server.requests('addPendingTransaction');
  await tap('send_again');
  await screen.findByText(strings('information_sent_confirm'));
  expect(notices.map(({ variables }) => variables)).toEqual([
    {
      pending_transaction: {
        phone: '500000001',
        name: 'Sara',
        note: '',
        ref: '',
        image: '',
        value: 500,
        transaction_type: 5,
        transaction_category: 2,
        destination_bank: 'ALINMA',
      },
    },
  ]);
});
