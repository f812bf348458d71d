import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentEntry, currentScreen } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, goBack, navigate, tap } from '@/testing/userActions';

const info = {
  description: '',
  steps: [],
  confirmation: { title: 'Confirm', text: 'The data go to the provider' },
  fees: 750,
  transactionType: 47,
};

test('lets a guest sign in, correct and confirm the form, and continue to the payment', async () => {
  await renderApp();
  act(() => navigate('RequestListingTitlingFormScreen', { info }));
  await enterText('hint_phone', '0500000001');
  await enterText('hint_password', 'seeker123');
  await tap('login');

  const name = await screen.findByLabelText(`${strings('field_name')} :`);
  await enterText('id_number', '3044100001');
  await enterText('deed_code', '31-22');
  await tap('next');
  const wrong: TranslationKey[] = ['field_error_required', 'field_error_id', 'field_error_deed'];
  for (const key of wrong) await screen.findByText(strings(key));

  fireEvent.changeText(name, 'سارة');
  await enterText('id_number', '1044100001');
  await enterText('deed_code', '3122');
  await tap('next');
  await screen.findByText(/The data go to the provider/);
  expect(await server.requests('createListingTitling')).toEqual([]);
  await tap('ok');
  await waitFor(() => expect(currentScreen()).toBe('PaymentMethodScreen'));
  expect(currentEntry()?.params).toMatchObject({
    pkg: { value: 750, type_id: 47, other: { request_id: 900 } },
  });
  // After going back from the payment, submitting the same form reuses the existing request.
  goBack();
  await tap('next');
  await tap('ok');
  await waitFor(() => expect(currentScreen()).toBe('PaymentMethodScreen'));
  expect(currentEntry()?.params).toMatchObject({ pkg: { other: { request_id: 900 } } });
  const [request, ...more] = await server.requests('createListingTitling');
  expect(more).toEqual([]);
  expect(request?.variables).toEqual({
    request: { name: 'سارة', national_id: '1044100001', deed_id: '3122', city: '', district: '' },
  });
});
