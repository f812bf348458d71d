import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { RequestListingTitlingFormScreen } from './RequestListingTitlingFormScreen';

const info = {
  description: '',
  steps: [],
  confirmation: { title: 'Confirm', text: 'The data go to the provider' },
  fees: 750,
  transactionType: 47,
};

test('a guest signs in, corrects the form, confirms it and is led to the payment', async () => {
  const { opened } = await draw(<RequestListingTitlingFormScreen />, {
    route: 'RequestListingTitlingFormScreen',
    params: { info },
  });
  await enter('hint_phone', '0500000001');
  await enter('hint_password', 'seeker123');
  await tap('login');

  const name = await screen.findByLabelText(`${strings('field_name')} :`);
  await enter('id_number', '3044100001');
  await enter('deed_code', '31-22');
  await tap('next');
  const wrong: TranslationKey[] = ['field_error_required', 'field_error_id', 'field_error_deed'];
  for (const key of wrong) await screen.findByText(strings(key));

  fireEvent.changeText(name, 'سارة');
  await enter('id_number', '1044100001');
  await enter('deed_code', '3122');
  await tap('next');
  await screen.findByText(/The data go to the provider/);
  expect(await server.requests('createListingTitling')).toEqual([]);
  await tap('ok');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({
    name: 'PaymentMethodScreen',
    params: { pkg: { value: 750, type_id: 47, other: { request_id: 900 } } },
  });
  // Back from the payment, the same form goes on with the same order.
  await tap('next');
  await tap('ok');
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]).toMatchObject({ params: { pkg: { other: { request_id: 900 } } } });
  const [request, ...more] = await server.requests('createListingTitling');
  expect(more).toEqual([]);
  expect(request?.variables).toEqual({
    request: { name: 'سارة', national_id: '1044100001', deed_id: '3122', city: '', district: '' },
  });
});
