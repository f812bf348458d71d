import { useOwnQuery } from '@/app/state';
import { getContractById } from '../operations';

export function useAgreement(id?: number) {
  return useOwnQuery({
    queryKey: ['getContractById', id],
    queryFn: async () => {
      const contract = await getContractById({ contract_id: id ?? 0 });
      if (!contract) throw new Error('The answer lacks the agreement');
      return contract;
    },
    enabled: id !== undefined,
  });
}
