import { useQuery } from '@tanstack/react-query';
import { asList } from '@/app/core/helpers';
import { fetchFeesList } from '../operations';

/** Fetches the fees for property owners. The fees are the same for every user. */
export const useOwnerFees = () =>
  useQuery({ queryKey: ['fetchFeesList'], queryFn: async () => asList(await fetchFeesList()) });
