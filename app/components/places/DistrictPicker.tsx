import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { getDistrictInfo, getDistricts } from '@/app/api/places';
import { asList, dayInMilliseconds } from '@/app/core/helpers';
import { type DistrictInfo, defaultState } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikAutoCompleteInput } from '@/ui-kit';
import { missingPlaces } from './missingPlaces';
import { matching, placeLabel } from './placeLabel';

interface DistrictPickerProps {
  district?: DistrictInfo | null;
  direction?: { direction_id: number } | null;
  city: { city_id: number };
  onChange: (district: DistrictInfo) => void;
  /** Offers the search by name where the list knows no such district. */
  useGoogleSearch?: boolean;
  setShowPredictLocation?: (isShown: boolean) => void;
}

const everywhere = defaultState.districtInfo;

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

  const choose = (district_id: number) =>
    mutate(
      { district_id },
      {
        onSuccess: (info) => {
          if (!info) return onChange(everywhere);
          const { name, en_name, bounds } = info;
          onChange({ name, name_en: en_name, bounds, district_id: info.district_id });
        },
      },
    );

  const chooseAll = () => {
    // A choice of before may still be on its way.
    reset();
    onChange(everywhere);
  };

  return (
    <TarvikAutoCompleteInput
      title={strings('district')}
      value={placeLabel(district ?? everywhere)}
      items={matching([everywhere, ...asList(request.data)], text).map((entry) => ({
        label: placeLabel(entry),
        value: entry.district_id,
      }))}
      loading={request.isLoading}
      notice={missingPlaces(request)}
      invokeChangeTextAfterSelection={false}
      onChangeText={setText}
      onChangeValue={({ value }) => (value ? choose(Number(value)) : chooseAll())}
      emptyText={useGoogleSearch ? strings('district_not_found') : undefined}
      onEmptyTextPress={() => setShowPredictLocation?.(true)}
    />
  );
}
