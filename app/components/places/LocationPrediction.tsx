import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { predictDetails, predictLocations } from '@/app/api/places';
import { asList, calculateRegionFromNorthEastSouthWest } from '@/app/core/helpers';
import { appStore, useAppDispatch } from '@/app/core/store';
import { updateCity, updateLocationString, updateRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikAutoCompleteInput } from '@/ui-kit';
import { forgetChosenPlace } from './useIsLoadingChosenPlace';

const MIN_SEARCH_LENGTH = 3;

/** Lets the user find a place by name, and moves the search on the map to this place. */
export function LocationPrediction() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState(() => appStore.getState().filter.location);
  const [chosen, setChosen] = useState(text);
  const { data, isFetching } = useQuery({
    queryKey: ['predictLocations', text],
    queryFn: () => predictLocations(text),
    enabled: text.length >= MIN_SEARCH_LENGTH,
  });
  const { mutate, isError } = useMutation({
    mutationKey: ['predictDetails'],
    mutationFn: async (placeId: string) => {
      const bounds = await predictDetails({ placeId });
      if (!bounds) throw new Error('The place has no bounds');
      return calculateRegionFromNorthEastSouthWest(bounds);
    },
  });
  useEffect(() => forgetChosenPlace, []);

  const choose = (placeId: string, description: string) => {
    setChosen(description);
    mutate(placeId, {
      onSuccess: (region) => {
        dispatch(updateCity(appStore.getState().filter.city));
        dispatch(updateRegion({ region }));
        dispatch(updateLocationString({ location: description }));
      },
    });
  };

  return (
    <TarvikAutoCompleteInput
      title={strings('search_district')}
      value={chosen}
      items={asList(data).map(({ description, place_id }) => ({ label: description, value: place_id }))}
      loading={isFetching}
      invokeChangeTextAfterSelection={false}
      onChangeText={setText}
      onChangeValue={({ label, value }) => choose(String(value), label)}
      errorMessage={isError ? strings('error_not_found') : undefined}
      showErrorMessage={isError}
    />
  );
}
