import { useQuery } from '@tanstack/react-query';
import { useUser } from '@/app/state';
import { getContractById } from '../operations';

export function useAgreement(id?: number) {
  const { user } = useUser();
  return useQuery({
    queryKey: ['getContractById', id, user?.user_id],
    queryFn: async () => {
      const contract = await getContractById({ contract_id: id ?? 0 });
      if (!contract) throw new Error('The answer lacks the agreement');
      return contract;
    },
    enabled: id !== undefined,
  });
}
