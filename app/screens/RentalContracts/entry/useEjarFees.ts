import { useQuery } from '@tanstack/react-query';
import { appConfig } from '@/app/core/config';
import { readJson } from '@/app/core/helpers';
import { useOwnKey, useUser } from '@/app/state';
import { fetchEjarFees, fetchEjarFeesPublic } from '../operations';

export function useEjarFees() {
  const { user } = useUser();
  return useQuery({
    queryKey: useOwnKey(['fetchEjarFees']),
    queryFn: user ? fetchEjarFees : fetchEjarFeesPublic,
  });
}

export interface ContractDescription {
  title?: string;
  features?: string[];
}

type Descriptions = Partial<Record<string, ContractDescription>> | null;

/** What both kinds of contracts cost, in the reader's language; nothing when business contracts lack it. */
export function readDescriptions(fees: Awaited<ReturnType<typeof fetchEjarFees>> | undefined) {
  const { lang } = appConfig;
  const of = (text?: string | null) => (readJson(text) as Descriptions)?.[lang];
  const commercial = of(fees?.commercial?.description);
  return commercial && { commercial, residential: of(fees?.residential?.description) ?? {} };
}
