import { useQuery } from '@tanstack/react-query';
import { appConfig } from '@/app/core/config';
import { parseJsonOrNull } from '@/app/core/helpers';
import { useUser, useUserQueryKey } from '@/app/state';
import { fetchEjarFees, fetchEjarFeesPublic } from '../operations';

export function useEjarFees() {
  const { user } = useUser();
  return useQuery({
    queryKey: useUserQueryKey(['fetchEjarFees']),
    queryFn: user ? fetchEjarFees : fetchEjarFeesPublic,
  });
}

export interface ContractDescription {
  title?: string;
  features?: string[];
}

type Descriptions = Partial<Record<string, ContractDescription>> | null;

/**
 * Returns the titles and features of commercial and residential contracts in the app's language. Returns
 * undefined if the text about commercial contracts is missing.
 */
export function parseContractDescriptions(fees: Awaited<ReturnType<typeof fetchEjarFees>> | undefined) {
  const { lang } = appConfig;
  const parseDescription = (text?: string | null) => (parseJsonOrNull(text) as Descriptions)?.[lang];
  const commercial = parseDescription(fees?.commercial?.description);
  return commercial && { commercial, residential: parseDescription(fees?.residential?.description) ?? {} };
}
