import { screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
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

test('a survey is asked for without a picture of the deed, once all numbers are right, and twice only knowingly', async () => {
  await draw(<SurveyServiceFormScreen />, {
    as: 'seeker',
    route: 'SurveyServiceFormScreen',
    params: { service },
  });
  const submit = () => screen.getByRole('button', { name: strings('submit') });
  await enter('fullname', 'سارة');
  expect(submit()).toBeDisabled();
  await enter('hint_phone', '0412345678');
  await enter('deed_code', '3122');
  await enter('govt_id', '1044100001');
  expect(screen.queryByText(strings('field_error_phone'))).toBeNull();
  await tap('submit');
  await screen.findByText(strings('field_error_phone'));
  await enter('hint_phone', '0512345678');
  await waitFor(() => expect(screen.queryByText(strings('field_error_phone'))).not.toBeOnTheScreen());

  await server.fail({ match: 'createSurveyingRequest', isLost: true, once: true });
  await tap('submit');
  await screen.findByText(strings('network_error'));
  // It may have arrived, and no query tells.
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
