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
  /** Lets the user search any place by its name. That place goes straight to the search filter. */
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
          // What was typed or chosen for another place means nothing here.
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
