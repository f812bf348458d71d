import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getCities } from '@/app/api/places';
import { dayInMilliseconds } from '@/app/core/helpers';
import { useAppDispatch } from '@/app/core/store';
import { setCities } from '@/app/state';

export function useFetchCities() {
  const dispatch = useAppDispatch();
  const { data: cities } = useQuery({
    queryKey: ['getCities'],
    queryFn: getCities,
    gcTime: dayInMilliseconds,
  });

  useEffect(() => {
    if (cities) dispatch(setCities({ cities }));
  }, [cities, dispatch]);
}
