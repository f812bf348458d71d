import { useQuery } from '@tanstack/react-query';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { bankCitiesQuery } from '@/app/api/loans';
import {
  FormAmountInput,
  FormButtonsGroup,
  FormDropdown,
  FormPhoneInput,
  FormTextInput,
  nationalId,
  required,
} from '@/app/components/form';
import { FailedRequest, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import type { LoanFormProps, LoanValues } from './useLoanForm';

const titles = {
  name: 'name',
  employer: 'employer_name',
  salary_bank: 'salary_bank_name',
  age: 'age',
  salary: 'salary',
  value: 'property_value',
} as const;

const titled = (name: keyof typeof titles) => ({
  name,
  title: strings(titles[name]),
  placeholder: strings(titles[name]),
});

interface TextProps extends LoanFormProps {
  name: 'name' | 'employer' | 'salary_bank';
}

export const LoanText = ({ form, name }: TextProps) => (
  <FormTextInput form={form} {...titled(name)} name={name} check={required} />
);

interface AmountProps extends LoanFormProps {
  name: 'age' | 'salary' | 'value';
  check?: (amount?: number) => string | false;
  valueLabel?: string;
}

export const LoanAmount = ({ form, name, check, ...props }: AmountProps) => (
  <FormAmountInput
    form={form}
    {...titled(name)}
    name={name}
    check={check ? [required, check] : required}
    {...props}
  />
);

export const LoanPhone = ({ form }: LoanFormProps) => (
  <FormPhoneInput
    form={form}
    name="phone"
    title={strings('phone')}
    placeholder={strings('phone')}
    check={required}
  />
);

export const LoanIdentity = ({
  form,
  check = [required, nationalId],
}: LoanFormProps & Pick<ComponentProps<typeof FormTextInput<LoanValues, 'info'>>, 'check'>) => (
  <FormTextInput
    form={form}
    name="info"
    title={strings('id_number')}
    placeholder={strings('id_number')}
    keyboardType="number-pad"
    check={check}
  />
);

export function LoanCity({ form }: LoanFormProps) {
  // The page has just asked for them.
  const cities = useQuery({ ...bankCitiesQuery, retryOnMount: false });
  const items = cities.data?.map((city) => ({ label: city[`city_${appConfig.lang}`], value: city.id }));
  return (
    <View>
      <FormDropdown form={form} name="city" title={strings('city')} items={items ?? []} check={required} />
      <FailedRequest request={toRequestState(cities, 'cities_not_loaded')} />
    </View>
  );
}

/** Only of kinds that the server knows too. */
export function LoanCategory({ form, ids }: LoanFormProps & { ids: readonly number[] }) {
  const { categoriesWithoutAll } = useCategories();
  const items = ids
    .flatMap((id) => categoriesWithoutAll.find((category) => category.id === id) ?? [])
    .map((category) => ({ label: category[appConfig.lang], value: category.id }));
  return (
    <FormDropdown
      form={form}
      name="category"
      title={strings('property_type')}
      items={items}
      check={required}
    />
  );
}

export const LoanTime = ({ form }: LoanFormProps) => (
  <FormButtonsGroup
    form={form}
    name="preferable_time"
    title={strings('preferable_time')}
    items={(['morning', 'evening'] as const).map((value) => ({ value, label: strings(value) }))}
  />
);
