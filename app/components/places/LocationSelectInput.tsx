import { useState } from 'react';
import type { City } from '@/app/domain';
import { type DistrictInfo, defaultState, type FilterState } from '@/app/state';
import { CityPicker } from './CityPicker';
import { DirectionPicker } from './DirectionPicker';
import { DistrictPicker } from './DistrictPicker';
import { LocationPrediction } from './LocationPrediction';

interface LocationSelectInputProps {
  city?: FilterState['city'] | null;
  direction?: FilterState['direction'] | null;
  district?: DistrictInfo | null;
  onSelectCity: (city: City) => void;
  onSelectDirection: (direction: FilterState['direction']) => void;
  onSelectDistrict: (district: DistrictInfo | null) => void;
  /**
   * If true, the user can also search for any place by name. Choosing such a place immediately changes the
   * region of the map search. It doesn't call `onSelectCity`, `onSelectDirection`, or `onSelectDistrict`.
   */
  useGoogleSearch?: boolean;
}

export function LocationSelectInput({
  city,
  direction,
  district,
  onSelectCity,
  onSelectDirection,
  onSelectDistrict,
  useGoogleSearch = false,
}: LocationSelectInputProps) {
  const [showPredictLocation, setShowPredictLocation] = useState(false);
  if (useGoogleSearch && showPredictLocation) return <LocationPrediction />;

  const chooseCity = (chosen: City) => {
    onSelectCity(chosen);
    onSelectDirection(defaultState.direction);
    onSelectDistrict(null);
  };

  return (
    <>
      <CityPicker selectedCity={city} onChange={chooseCity} />
      {city?.city_id && city.directions ? (
        <DirectionPicker direction={direction} city={city} onChange={onSelectDirection} />
      ) : null}
      {city?.city_id ? (
        <DistrictPicker
          // Resets the picker when the city or the direction (the part of the city) changes.
          key={`${city.city_id} ${direction?.direction_id}`}
          district={district}
          direction={direction}
          city={city}
          onChange={onSelectDistrict}
          useGoogleSearch={useGoogleSearch}
          setShowPredictLocation={setShowPredictLocation}
        />
      ) : null}
    </>
  );
}
