import { useQuery } from '@tanstack/react-query';
import { getDirections } from '@/app/api/places';
import { asList, dayInMilliseconds } from '@/app/core/helpers';
import { defaultState, type FilterState } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikDropdown } from '@/ui-kit';
import { getLocalizedPlaceName } from './getLocalizedPlaceName';

interface DirectionPickerProps {
  direction?: FilterState['direction'] | null;
  city: { city_id: number };
  onChange: (direction: FilterState['direction']) => void;
}

export function DirectionPicker({ direction, city, onChange }: DirectionPickerProps) {
  const { data } = useQuery({
    queryKey: ['getDirections', city.city_id],
    queryFn: () => getDirections(city),
    gcTime: dayInMilliseconds,
  });
  const directions = [defaultState.direction, ...asList(data)];

  return (
    <TarvikDropdown
      title={strings('direction')}
      items={directions.map((entry) => ({ label: getLocalizedPlaceName(entry), value: entry.direction_id }))}
      value={direction?.direction_id ?? defaultState.direction.direction_id}
      onChangeValue={({ value }) =>
        onChange(directions.find(({ direction_id }) => direction_id === value) ?? defaultState.direction)
      }
    />
  );
}
