import { readJson } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';
import { getDocumentationConfigurations } from './operations';

type InBothLanguages = Partial<Record<string, string>>;

export interface Commission {
  name: 'net_commission' | 'broker_commission' | 'agent_commission';
  text?: InBothLanguages;
  /** What can be chosen; without them a number is typed. */
  options?: (string | number)[];
}

export interface SecondRule {
  /** The power of attorney's number and document are asked for. */
  poa?: boolean;
  exclusive_question?: boolean;
  second_commission?: Commission;
}

export interface FirstRule {
  poa?: boolean;
  first_commission?: Commission;
  second_type_options?: string[];
  second_type?: Partial<Record<string, SecondRule>>;
}

interface Introduction {
  title: string;
  instructions_title: string;
  instructions: string;
  logo?: string;
  powered_by?: string;
}

export interface AgreementConfiguration {
  support_user_ids?: number[];
  introduction_text?: Partial<Record<string, Introduction>>;
  /** "all", or else subscribers only. */
  service_availability?: string;
  first_type_options?: string[];
  first_type?: Partial<Record<string, FirstRule>>;
}

/** What the service says of itself, and what it asks of each role. */
export function useConfiguration() {
  return useOwnQuery({
    queryKey: ['getDocumentationConfigurations'],
    queryFn: async () => {
      const configuration = readJson(await getDocumentationConfigurations());
      if (!configuration || typeof configuration !== 'object')
        throw new Error('The service is not described');
      return configuration as AgreementConfiguration;
    },
  });
}
