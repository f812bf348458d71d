import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getCities } from '@/app/api/places';
import { appConfig } from '@/app/core/config';
import { dayInMilliseconds } from '@/app/core/helpers';
import type { City } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikAutoCompleteInput } from '@/ui-kit';

type Named = Pick<City, 'name' | 'name_en'>;

interface CityPickerProps {
  selectedCity?: Named | null;
  onChange: (city: City) => void;
  showLabel?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const labelOf = ({ name, name_en }: Named) => (appConfig.lang === 'ar' ? name : name_en) ?? '';

export function CityPicker({ selectedCity, onChange, showLabel = true, containerStyle }: CityPickerProps) {
  const [text, setText] = useState('');
  const { data: cities, isLoading } = useQuery({
    queryKey: ['getCities'],
    queryFn: getCities,
    gcTime: dayInMilliseconds,
  });
  const items = useMemo(
    () =>
      (cities ?? [])
        .map((city) => ({ label: labelOf(city), value: city.city_id }))
        .filter(({ label }) => label.includes(text)),
    [cities, text],
  );

  return (
    <TarvikAutoCompleteInput
      title={showLabel ? strings('city') : undefined}
      value={selectedCity ? labelOf(selectedCity) : undefined}
      items={items}
      loading={isLoading}
      onChangeText={setText}
      onChangeValue={({ value }) => {
        const city = cities?.find(({ city_id }) => city_id === value);
        if (city) onChange(city);
      }}
      invokeChangeTextAfterSelection={false}
      containerStyle={containerStyle}
    />
  );
}
