import { screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { SurveyServiceFormScreen } from './SurveyServiceFormScreen';

const service = {
  code: 'merging',
  ar: 'دمج',
  en: 'Merging',
  desc_ar: null,
  desc_en: null,
  icon_svg: null,
  icon_png: null,
};

test('sends a survey request without a picture of the deed, checks the numbers, and warns before sending twice', async () => {
  await renderWithProviders(<SurveyServiceFormScreen />, {
    as: 'seeker',
    route: 'SurveyServiceFormScreen',
    params: { service },
  });
  const submit = () => screen.getByRole('button', { name: strings('submit') });
  await enterText('fullname', 'سارة');
  expect(submit()).toBeDisabled();
  await enterText('hint_phone', '0412345678');
  await enterText('deed_code', '3122');
  await enterText('govt_id', '1044100001');
  expect(screen.queryByText(strings('field_error_phone'))).toBeNull();
  await tap('submit');
  await screen.findByText(strings('field_error_phone'));
  await enterText('hint_phone', '0512345678');
  await waitFor(() => expect(screen.queryByText(strings('field_error_phone'))).not.toBeOnTheScreen());

  await server.fail({ match: 'createSurveyingRequest', isLost: true, once: true });
  await tap('submit');
  await screen.findByText(strings('network_error'));
  // The first request may have arrived, and no query can check that, so the app warns before sending again.
  await tap('submit');
  await screen.findByText(strings('earlier_one_may_have_arrived'));
  const [request, ...more] = await server.requests('createSurveyingRequest');
  expect(more).toEqual([]);
  await tap('submit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(request?.variables).toEqual({
    request: {
      service: 'merging',
      user_name: 'سارة',
      phone: '0512345678',
      deed_id: '3122',
      deed_img: '',
      national_id: '1044100001',
      location: '',
    },
  });
});
