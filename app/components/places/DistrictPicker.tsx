import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { getDistrictInfo, getDistricts } from '@/app/api/places';
import { asList, dayInMilliseconds } from '@/app/core/helpers';
import { type DistrictInfo, defaultState } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikAutoCompleteInput } from '@/ui-kit';
import { filterPlacesByName, getLocalizedPlaceName } from './getLocalizedPlaceName';
import { renderPlacesLoadError } from './renderPlacesLoadError';
import { forgetChosenPlace } from './useIsLoadingChosenPlace';

interface DistrictPickerProps {
  district?: DistrictInfo | null;
  direction?: { direction_id: number } | null;
  city: { city_id: number };
  onChange: (district: DistrictInfo) => void;
  /** If true and no district matches, the user can search for a place by name. */
  useGoogleSearch?: boolean;
  setShowPredictLocation?: (isShown: boolean) => void;
}

const allDistricts = defaultState.districtInfo;

export function DistrictPicker({
  district,
  direction,
  city,
  onChange,
  useGoogleSearch,
  setShowPredictLocation,
}: DistrictPickerProps) {
  const [text, setText] = useState('');
  const { city_id } = city;
  const direction_id = direction?.direction_id;
  const request = useQuery({
    queryKey: ['getDistricts', city_id, direction_id],
    queryFn: () => getDistricts({ city_id, direction_id }),
    gcTime: dayInMilliseconds,
  });
  const { mutate, reset } = useMutation({ mutationKey: ['getDistrictInfo'], mutationFn: getDistrictInfo });
  useEffect(() => forgetChosenPlace, []);

  const choose = (district_id: number) =>
    mutate(
      { district_id },
      {
        onSuccess: (info) => {
          if (!info) return onChange(allDistricts);
          const { name, en_name, bounds } = info;
          onChange({ name, name_en: en_name, bounds, district_id: info.district_id });
        },
      },
    );

  const chooseAll = () => {
    // Ignore the response for a previous choice, which may still be pending.
    reset();
    forgetChosenPlace();
    onChange(allDistricts);
  };

  return (
    <TarvikAutoCompleteInput
      title={strings('district')}
      value={getLocalizedPlaceName(district ?? allDistricts)}
      items={filterPlacesByName([allDistricts, ...asList(request.data)], text).map((entry) => ({
        label: getLocalizedPlaceName(entry),
        value: entry.district_id,
      }))}
      loading={request.isLoading}
      notice={renderPlacesLoadError(request)}
      invokeChangeTextAfterSelection={false}
      onChangeText={setText}
      onChangeValue={({ value }) => (value ? choose(Number(value)) : chooseAll())}
      emptyText={useGoogleSearch ? strings('district_not_found') : undefined}
      onEmptyTextPress={() => setShowPredictLocation?.(true)}
    />
  );
}
