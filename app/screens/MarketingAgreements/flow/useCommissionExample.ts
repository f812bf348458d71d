import { useSignedInQuery } from '@/app/state';
import { getExample } from '../operations';
import type { Terms } from './terms';

/** Loads a text with example commission amounts, once at least one commission is entered. */
export function useCommissionExample(
  terms: Terms,
  propertyValue: number | null | undefined,
  isShown: boolean,
) {
  const { first_type, second_type, net_commission, broker_commission, agent_commission } = terms;
  const commissions = { net_commission, broker_commission, agent_commission };
  const { data } = useSignedInQuery({
    queryKey: [
      'getExample',
      first_type,
      second_type,
      propertyValue,
      net_commission,
      broker_commission,
      agent_commission,
    ],
    queryFn: () =>
      getExample({ example: { first_type, second_type, property_value: propertyValue, ...commissions } }),
    enabled: isShown && Object.values(commissions).some(Boolean),
  });
  return data;
}
