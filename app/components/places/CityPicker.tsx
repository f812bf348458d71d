import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { citiesQuery } from '@/app/api/places';
import type { City } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikAutoCompleteInput } from '@/ui-kit';
import { filterPlacesByName, getLocalizedPlaceName } from './getLocalizedPlaceName';
import { renderPlacesLoadError } from './renderPlacesLoadError';

interface CityPickerProps {
  selectedCity?: Pick<City, 'city_id' | 'name' | 'name_en'> | null;
  onChange: (city: City) => void;
  containerStyle?: StyleProp<ViewStyle>;
  showLabel?: boolean;
}

export function CityPicker({ selectedCity, onChange, containerStyle, showLabel = true }: CityPickerProps) {
  const [text, setText] = useState('');
  const request = useQuery({ ...citiesQuery, retryOnMount: true });
  const cities = request.data ?? [];

  return (
    <TarvikAutoCompleteInput
      title={showLabel ? strings('city') : undefined}
      value={selectedCity ? getLocalizedPlaceName(selectedCity) : ''}
      items={filterPlacesByName(cities, text).map((city) => ({
        label: getLocalizedPlaceName(city),
        value: city.city_id,
      }))}
      loading={request.isLoading}
      notice={renderPlacesLoadError(request)}
      invokeChangeTextAfterSelection={false}
      onChangeText={setText}
      onChangeValue={({ value }) => {
        const city = cities.find(({ city_id }) => city_id === value);
        if (city) onChange(city);
      }}
      containerStyle={containerStyle}
    />
  );
}
