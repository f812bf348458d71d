import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { citiesQuery } from '@/app/api/places';
import {
  FormAmountInput,
  FormDropdown,
  FormPhoneInput,
  FormScreen,
  FormTextInput,
  getMobileNumberError,
  getNationalIdError,
  required,
  useForm,
} from '@/app/components/form';
import { InlineRequestError, toRequestState } from '@/app/components/lists';
import { getLocalizedPlaceName } from '@/app/components/places';
import { useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { BankLogo } from '../BankLogo';
import { calculateAge } from '../calculateAge';
import { formContentStyle } from '../formContentStyle';
import { getLoanMutationKey, useSendLoanRequest } from '../useSendLoanRequest';
import { getJobId } from './jobs';

const categories = [
  { label: 'villa', value: 3 },
  { label: 'land', value: 2 },
  { label: 'apartment', value: 6 },
  { label: 'building', value: 7 },
  { label: 'house', value: 9 },
] as const;

const formScreens = [
  'AhaliCalculatorScreen',
  'AhaliCalculatorResult',
  'AhaliCalculatorApplyFormScreen',
] as const;

export function AhaliCalculatorApplyFormScreen() {
  const sendLoan = useSendLoanRequest('snb', formScreens);
  const { data } = useAppRoute<'AhaliCalculatorApplyFormScreen'>().params.input;
  const { user } = useUser();
  const cities = useQuery({ ...citiesQuery, retryOnMount: true });
  const form = useForm({
    key: getLoanMutationKey('snb'),
    defaultValues: {
      phone: '',
      id_number: '',
      name: '',
      category: 3 as number,
      city: undefined as number | undefined,
      loan: undefined as number | undefined,
    },
    stored: { phone: user?.phone?.toString(), city: cities.data?.[0]?.city_id },
    submit: ({ phone, id_number, name, category, city, loan }) =>
      sendLoan({
        name,
        phone,
        info: id_number,
        category,
        city,
        value: loan,
        age: calculateAge(data.birth_date),
        salary: Number(data.salary),
        job: getJobId(data.job),
        down_payment: 0,
        allow_third_party: true,
      }),
  });
  return (
    <FormScreen
      form={form}
      title={strings('ALAHLI')}
      submitTitle={strings('submit_request')}
      disabled={cities.isLoading}
      contentContainerStyle={formContentStyle}
    >
      <BankLogo name="SNB" />
      {cities.isLoading ? (
        <Loader />
      ) : (
        <>
          <FormPhoneInput
            form={form}
            name="phone"
            title={strings('phone')}
            check={[required, getMobileNumberError]}
          />
          <FormTextInput
            form={form}
            name="id_number"
            title={strings('id_number')}
            placeholder={strings('id_number')}
            keyboardType="number-pad"
            check={[required, getNationalIdError]}
          />
          <FormTextInput
            form={form}
            name="name"
            title={strings('hint_full_name_here')}
            placeholder={strings('hint_full_name_here')}
            check={required}
          />
          <FormDropdown
            form={form}
            name="category"
            title={strings('category')}
            items={categories.map(({ label, value }) => ({ value, label: strings(label) }))}
          />
          <View>
            <FormDropdown
              form={form}
              name="city"
              title={strings('city')}
              items={(cities.data ?? []).map((city) => ({
                value: city.city_id,
                label: getLocalizedPlaceName(city),
              }))}
            />
            <InlineRequestError request={toRequestState(cities, 'cities_not_loaded')} />
          </View>
          <FormAmountInput
            form={form}
            name="loan"
            title={strings('loan_amount')}
            placeholder={strings('loan_amount')}
            valueLabel={strings('sar')}
            check={required}
          />
        </>
      )}
    </FormScreen>
  );
}
