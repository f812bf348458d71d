import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { citiesQuery } from '@/app/api/places';
import {
  FormAmountInput,
  FormDropdown,
  FormPhoneInput,
  FormScreen,
  FormTextInput,
  mobileNumber,
  nationalId,
  required,
  useForm,
} from '@/app/components/form';
import { FailedRequest, toRequestState } from '@/app/components/lists';
import { placeLabel } from '@/app/components/places';
import { useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';
import { ageOf } from '../ageOf';
import { BankLogo } from '../BankLogo';
import { page } from '../page';
import { loanKey, useSendLoan } from '../useSendLoan';
import { getJobId } from './jobs';

const categories = [
  { label: 'villa', value: 3 },
  { label: 'land', value: 2 },
  { label: 'apartment', value: 6 },
  { label: 'building', value: 7 },
  { label: 'house', value: 9 },
] as const;

const pages = ['AhaliCalculatorScreen', 'AhaliCalculatorResult', 'AhaliCalculatorApplyFormScreen'] as const;

export function AhaliCalculatorApplyFormScreen() {
  const sendLoan = useSendLoan('snb', pages);
  const { data } = useAppRoute<'AhaliCalculatorApplyFormScreen'>().params.input;
  const { user } = useUser();
  const cities = useQuery({ ...citiesQuery, retryOnMount: true });
  const form = useForm({
    key: loanKey('snb'),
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
        age: ageOf(data.birth_date),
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
      contentContainerStyle={page}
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
            check={[required, mobileNumber]}
          />
          <FormTextInput
            form={form}
            name="id_number"
            title={strings('id_number')}
            placeholder={strings('id_number')}
            keyboardType="number-pad"
            check={[required, nationalId]}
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
              items={(cities.data ?? []).map((city) => ({ value: city.city_id, label: placeLabel(city) }))}
            />
            <FailedRequest request={toRequestState(cities, 'cities_not_loaded')} />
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
