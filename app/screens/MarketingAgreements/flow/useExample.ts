import { useOwnQuery } from '@/app/state';
import { getExample } from '../operations';
import type { Terms } from './terms';

/** What the commissions come to, once there is one. */
export function useExample(terms: Terms, value: number | null | undefined, isShown: boolean) {
  const { first_type, second_type, net_commission, broker_commission, agent_commission } = terms;
  const commissions = { net_commission, broker_commission, agent_commission };
  const { data } = useOwnQuery({
    queryKey: [
      'getExample',
      first_type,
      second_type,
      value,
      net_commission,
      broker_commission,
      agent_commission,
    ],
    queryFn: () =>
      getExample({ example: { first_type, second_type, property_value: value, ...commissions } }),
    enabled: isShown && Object.values(commissions).some(Boolean),
  });
  return data;
}
