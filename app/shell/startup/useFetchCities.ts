import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { citiesQuery } from '@/app/api/places';
import { useAppDispatch } from '@/app/core/store';
import { setCities } from '@/app/state';

export function useFetchCities() {
  const dispatch = useAppDispatch();
  const { data: cities } = useQuery(citiesQuery);

  useEffect(() => {
    if (cities) dispatch(setCities({ cities }));
  }, [cities, dispatch]);
}
