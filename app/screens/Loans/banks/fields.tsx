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
  getNationalIdError,
  required,
} from '@/app/components/form';
import { InlineRequestError, toRequestState } from '@/app/components/lists';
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

const titleProps = (name: keyof typeof titles) => ({
  name,
  title: strings(titles[name]),
  placeholder: strings(titles[name]),
});

interface TextProps extends LoanFormProps {
  name: 'name' | 'employer' | 'salary_bank';
}

export const LoanTextInput = ({ form, name }: TextProps) => (
  <FormTextInput form={form} {...titleProps(name)} name={name} check={required} />
);

interface AmountProps extends LoanFormProps {
  name: 'age' | 'salary' | 'value';
  check?: (amount?: number) => string | false;
  valueLabel?: string;
}

export const LoanAmountInput = ({ form, name, check, ...props }: AmountProps) => (
  <FormAmountInput
    form={form}
    {...titleProps(name)}
    name={name}
    check={check ? [required, check] : required}
    {...props}
  />
);

export const LoanPhoneInput = ({ form }: LoanFormProps) => (
  <FormPhoneInput
    form={form}
    name="phone"
    title={strings('phone')}
    placeholder={strings('phone')}
    check={required}
  />
);

export const LoanIdNumberInput = ({
  form,
  check = [required, getNationalIdError],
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

export function LoanCityDropdown({ form }: LoanFormProps) {
  // The form has already tried to load the cities, so mounting this field must not retry.
  const cities = useQuery({ ...bankCitiesQuery, retryOnMount: false });
  const items = cities.data?.map((city) => ({ label: city[`city_${appConfig.lang}`], value: city.id }));
  return (
    <View>
      <FormDropdown form={form} name="city" title={strings('city')} items={items ?? []} check={required} />
      <InlineRequestError request={toRequestState(cities, 'cities_not_loaded')} />
    </View>
  );
}

/**
 * Lets the user choose one of the property categories in `ids`. Shows only those that the server still
 * offers.
 */
export function LoanCategoryDropdown({ form, ids }: LoanFormProps & { ids: readonly number[] }) {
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

export const LoanContactTimeButtons = ({ form }: LoanFormProps) => (
  <FormButtonsGroup
    form={form}
    name="preferable_time"
    title={strings('preferable_time')}
    items={(['morning', 'evening'] as const).map((value) => ({ value, label: strings(value) }))}
  />
);
