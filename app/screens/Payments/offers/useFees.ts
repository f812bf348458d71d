import { useQuery } from '@tanstack/react-query';
import { asList } from '@/app/core/helpers';
import { fetchFeesList } from '../operations';

/** The fees that owners owe, for everybody the same. */
export const useFees = () =>
  useQuery({ queryKey: ['fetchFeesList'], queryFn: async () => asList(await fetchFeesList()) });
