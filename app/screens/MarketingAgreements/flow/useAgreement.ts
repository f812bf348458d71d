import { useSignedInQuery } from '@/app/state';
import { getContractById } from '../operations';

export function useAgreement(agreementId?: number) {
  return useSignedInQuery({
    queryKey: ['getContractById', agreementId],
    queryFn: async () => {
      const contract = await getContractById({ contract_id: agreementId ?? 0 });
      if (!contract) throw new Error('The response contains no agreement');
      return contract;
    },
    enabled: agreementId !== undefined,
  });
}
